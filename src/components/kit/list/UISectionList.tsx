/*
 * Shows a title, a number of entries and, if some are held back, a button that expands and
 * collapses the list. The number of entries and the button's label are kept in one state, and the
 * label also tells whether the list is collapsed. Colours, sizes and margins come from the theme
 * or from defaults given where they are used.
 */
import { useState, type ComponentType } from 'react'
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { SvgUri } from 'react-native-svg'
import { Chevron } from './Chevron'
import {
  UISectionListItem,
  type SectionListItemTheme,
  type UISectionListItemProps,
} from './UISectionListItem'

const DEFAULT_VIEW_BUTTON_COLOR = '#1B89FF'

/**
 * Values are read with `||`, so 0 and an empty string count as not set: a `titleMargin` of 0 gives
 * 20.
 */
export type SectionListTheme = {
  titleSize?: number
  titleColor?: string
  titleWeight?: TextStyle['fontWeight']
  /**
   * Used twice: above the title, and between the title and the first entry.
   */
  titleMargin?: number
  /**
   * Space above each entry except the first.
   */
  itemMargin?: number
  viewButtonMargin?: number
  viewButtonFontSize?: number
  viewButtonColor?: string
  viewButtonWeight?: TextStyle['fontWeight']
  /**
   * Without it, a chevron from a URL has size 14 and the drawn `Chevron` 12.
   */
  viewButtonChevronFontSize?: number
  /**
   * Applies to the drawn `Chevron` only. A chevron from a URL is filled with the colour of the
   * button's label.
   */
  viewButtonChevronColor?: string
  items?: SectionListItemTheme
}

/**
 * Added to every entry after the section's own fields, so they override a `theme` or `style` in
 * the section. A custom `ListItemComp` has to apply `style`, or its entries lose the space between
 * them.
 */
type ItemProps = { theme?: SectionListItemTheme; style?: ViewStyle }

type UISectionListProps<Section extends object> = ViewProps & {
  title: string
  sections: Section[]
  ListItemComp?: ComponentType<Section & ItemProps>
  theme?: SectionListTheme
  /** Number of entries in the collapsed list. All entries by default. */
  listDefaultLength?: number
  /**
   * The two labels must differ, because the current label decides whether the list is collapsed.
   */
  strings?: { viewMoreButtonTitle: string; viewLessButtonTitle: string }
  viewAllChevronUrl?: string
  viewLessChevronUrl?: string
  /** Receives the label that the button had when it was pressed, such as "View All". */
  onExpandToggle?: (title: string) => void
}

const DEFAULT_STRINGS = { viewMoreButtonTitle: 'View All', viewLessButtonTitle: 'View Less' }

/** List of entries with a title. Shows the first `listDefaultLength` entries, and a button that shows the others. */
export function UISectionList<Section extends object = UISectionListItemProps>({
  title,
  sections,
  ListItemComp = UISectionListItem as unknown as ComponentType<Section & ItemProps>,
  theme = {},
  listDefaultLength = sections.length,
  strings = DEFAULT_STRINGS,
  viewAllChevronUrl,
  viewLessChevronUrl,
  onExpandToggle,
  ...containerProps
}: UISectionListProps<Section>) {
  const { viewMoreButtonTitle, viewLessButtonTitle } = strings
  const [shown, setShown] = useState({ count: listDefaultLength, toggleTitle: viewMoreButtonTitle })
  const isCollapsed = shown.toggleTitle === viewMoreButtonTitle
  const chevronUrl = isCollapsed ? viewAllChevronUrl : viewLessChevronUrl
  const color = theme.viewButtonColor || DEFAULT_VIEW_BUTTON_COLOR

  // With 8 sections and a `listDefaultLength` of 3, the first press reports "View All", then shows
  // 8 entries and the label "View Less". The next press reports "View Less" and goes back to 3.
  const toggle = () => {
    onExpandToggle?.(shown.toggleTitle)
    setShown(
      isCollapsed
        ? { count: sections.length, toggleTitle: viewLessButtonTitle }
        : { count: listDefaultLength, toggleTitle: viewMoreButtonTitle },
    )
  }

  // The slice starts at the first section in both states, so the entries already shown keep their
  // index keys when the list expands. The button needs more sections than `listDefaultLength`:
  // with 3 of 3 there is none.
  return (
    <View {...containerProps}>
      {title !== '' && (
        <Text accessibilityRole="header" style={generateTitleStyle(theme)}>
          {title}
        </Text>
      )}
      {sections.slice(0, shown.count).map((section, index) => (
        <ListItemComp
          key={index}
          {...section}
          theme={theme.items}
          style={{ marginTop: index === 0 ? theme.titleMargin || 20 : theme.itemMargin || 5 }}
        />
      ))}
      {listDefaultLength < sections.length && (
        <TouchableOpacity
          activeOpacity={0.6}
          testID="on-expand-toggle"
          accessibilityRole="button"
          hitSlop={10}
          onPress={toggle}
          style={[styles.toggle, { marginTop: theme.viewButtonMargin || 20 }]}
        >
          <Text
            style={{
              color,
              fontSize: theme.viewButtonFontSize || 14,
              fontWeight: theme.viewButtonWeight || '600',
            }}
          >
            {shown.toggleTitle}
          </Text>
          {chevronUrl ? (
            <SvgUri
              uri={chevronUrl}
              width={theme.viewButtonChevronFontSize || 14}
              height={theme.viewButtonChevronFontSize || 14}
              fill={color}
            />
          ) : (
            <Chevron
              direction={isCollapsed ? 'down' : 'up'}
              size={theme.viewButtonChevronFontSize || 12}
              color={theme.viewButtonChevronColor || DEFAULT_VIEW_BUTTON_COLOR}
            />
          )}
        </TouchableOpacity>
      )}
    </View>
  )
}

/**
 * Defined below the component that uses it. This works because the component calls it only while
 * rendering, when the module has finished loading.
 */
const generateTitleStyle = (theme: SectionListTheme): TextStyle => ({
  marginTop: theme.titleMargin || 20,
  fontSize: theme.titleSize || 20,
  color: theme.titleColor || '#FFF',
  fontWeight: theme.titleWeight || '500',
})

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'center', gap: 10, paddingRight: 3 },
})
