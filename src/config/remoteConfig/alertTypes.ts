type AlertTypeConfig = {
  /** Breaking news is labelled with the first word of its heading. The app does not use the other headings. */
  heading: string
  /**
   * Background colour of the alert until the reader expands it, in both light and dark mode. Alerts of the type
   * "elections" always have a red and blue background.
   */
  lightModeColor: string
  /** Colour of the arrow in the expanded alert. */
  chevronColor: string
  /** Background colour of the buttons in the expanded alert. */
  buttonColor: string
  /** Has no effect. */
  buttonText: string
  /** Has no effect. */
  darkModeColor: string
}

/**
 * Label and colours of the urgent alerts, by type. The app shows no urgent alerts of the types that are missing here.
 */
export const DEFAULT_ALERT_TYPES: Record<string, AlertTypeConfig> = {
  'general-alert': {
    heading: 'GENERAL ALERT',
    buttonText: 'See More',
    lightModeColor: '#E76F01',
    darkModeColor: '#E76F01',
    chevronColor: '#E76F01',
    buttonColor: '#E76F01',
  },
  'breaking-news': {
    heading: 'BREAKING NEWS',
    buttonText: 'See More',
    lightModeColor: '#D1132C',
    darkModeColor: '#FF3939',
    chevronColor: '#D1132C',
    buttonColor: '#D1132C',
  },
  'live-event': {
    heading: 'LIVE EVENT',
    buttonText: 'See More',
    lightModeColor: '#3AB44B',
    darkModeColor: '#3AB44B',
    chevronColor: '#3AB44B',
    buttonColor: '#3AB44B',
  },
  radar: {
    heading: 'WEATHER ALERT',
    buttonText: 'See More',
    lightModeColor: '#03AFB0',
    darkModeColor: '#03AFB0',
    chevronColor: '#03AFB0',
    buttonColor: '#03AFB0',
  },
  weather: {
    heading: 'WEATHER ALERT',
    buttonText: 'See More',
    lightModeColor: '#03AFB0',
    darkModeColor: '#03AFB0',
    chevronColor: '#03AFB0',
    buttonColor: '#03AFB0',
  },
  'school-closure': {
    heading: 'SCHOOL CLOSURE',
    buttonText: 'See More',
    lightModeColor: '#E79701',
    darkModeColor: '#E79701',
    chevronColor: '#E79701',
    buttonColor: '#E79701',
  },
  'town-hall': {
    heading: 'TOWN HALL',
    buttonText: 'See More',
    lightModeColor: '#7C2EC3',
    darkModeColor: '#936EDD',
    chevronColor: '#7C2EC3',
    buttonColor: '#7C2EC3',
  },
}
