/*
 * Draws a touchable row with a one-line label and an icon at its end. On each render, the theme
 * becomes two style objects, one for the row and one for the label. They are layered over the
 * fixed style sheet, and the caller's `style` comes last, so it wins over both for the row.
 */
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native'
import { standardPalette } from '@/theme/standardPalette'
import { IonIcon } from '../icons'
import { Chevron } from './Chevron'

export type SectionListItemTheme = {
  borderRadius?: number
  borderWidth?: number
  borderColor?: string
  height?: number
  fontSize?: number
  foregroundColor?: string
  textTransform?: TextStyle['textTransform']
  chevronFontSize?: number
  iconColor?: string
  iconWeight?: number
}

export type UISectionListItemProps = Omit<TouchableOpacityProps, 'style' | 'children'> & {
  name: string
  theme?: SectionListItemTheme
  style?: ViewStyle
  /** Whether the entry opens a link outside the app. */
  isExternal?: boolean
}

/** Pill-shaped entry with a name. Its icon shows whether the entry is external. */
export function UISectionListItem({
  name,
  theme = {},
  style,
  isExternal,
  ...rowProps
}: UISectionListItemProps) {
  // Both icons scale from this value. The external icon adds 7 to it, so the default of 12 gives a
  // chevron of 12 and an external icon of 19.
  const iconSize = theme.chevronFontSize || 12
  const iconColor = theme.iconColor || '#1B89FF'

  return (
    <TouchableOpacity
      activeOpacity={0.6}
      accessibilityRole="button"
      accessibilityLabel={name}
      {...rowProps}
      style={[styles.row, generateRowStyle(theme), style]}
    >
      <Text allowFontScaling={false} numberOfLines={1} style={[styles.name, generateNameStyle(theme)]}>
        {name}
      </Text>
      {isExternal ? (
        <IonIcon name="open-outline" size={iconSize + 7} color={iconColor} style={styles.externalIcon} />
      ) : (
        <Chevron direction="right" size={iconSize} color={iconColor} strokeWidth={theme.iconWeight || 2} />
      )}
    </TouchableOpacity>
  )
}

/**
 * `||` also replaces 0, so a theme with `borderWidth: 0` still gets a border of 1. Pass the 0
 * through the `style` prop instead.
 */
const generateRowStyle = (theme: SectionListItemTheme): ViewStyle => ({
  borderRadius: theme.borderRadius || 999,
  borderWidth: theme.borderWidth || 1,
  borderColor: theme.borderColor || standardPalette.GREY_800,
  height: theme.height || 40,
})

/**
 * By default "local news" is displayed as "Local News". A theme needs `textTransform: 'none'` to
 * show the name unchanged.
 */
const generateNameStyle = (theme: SectionListItemTheme): TextStyle => ({
  fontSize: theme.fontSize || 12,
  color: theme.foregroundColor || '#FFF',
  textTransform: theme.textTransform || 'capitalize',
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  name: { flexShrink: 1, lineHeight: 19, letterSpacing: 0 },
  externalIcon: { marginRight: -6 },
})
