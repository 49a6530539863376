/**
 * Colours for driving conditions: background and border of each risk level. They are the same in light and dark mode.
 */
export const drivingConditionColors = {
  safe: '#8FF3EA',
  safeBorder: '#1DB4C5',
  low: '#93F2B8',
  lowBorder: '#3FC978',
  moderate: '#FFE58A',
  moderateBorder: '#E6B800',
  elevated: '#FFCB7D',
  elevatedBorder: '#F5A623',
  high: '#FFB07C',
  highBorder: '#FD892D',
  severe: '#C93A0E',
  severeBorder: '#8F2405',
  extreme: '#B31212',
  extremeBorder: '#7A0909',
  unknown: '#E0E0E0',
  unknownBorder: '#A1A1A1',
  textDark: '#1A1A1A',
  textLight: '#FFFFFF',
}
