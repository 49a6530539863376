/*
 * Builds one line of text from the parts that have content, with a dot between neighbours.
 * Sponsored and ordinary stories use separate lists of parts, and both go through the same filter
 * and rendering. The parts are nested in one text element, so they wrap together and inherit its
 * font.
 */
import { Fragment } from 'react'
import { Text, type StyleProp, type TextStyle } from 'react-native'
import { formatTimeSincePublish } from './formatTimeSincePublish'
import { generateInfoBarStyles } from './InfoBar.styles'
import { Middot } from './Middot'
import { NO_THEME, type TeaserCardTheme } from './TeaserCardTheme'

type InfoBarProps = {
  storyStatus?: string
  channel?: string
  timeSincePublish?: string
  isSponsored?: boolean
  /** For a sponsored story, replaces status, channel and age. */
  overrideText?: string
  /**
   * Only shown for a sponsored story.
   */
  sponsorName?: string
  theme?: TeaserCardTheme
  style?: StyleProp<TextStyle>
}

/** Line above a headline, such as "NEW · SPORTS · 3h". Renders nothing when all parts are empty. */
export function InfoBar({
  storyStatus,
  channel,
  timeSincePublish,
  isSponsored,
  overrideText,
  sponsorName,
  theme = NO_THEME,
  style,
}: InfoBarProps) {
  // This is a memoized function and not a hook, so a new theme object means a new sheet.
  const styles = generateInfoBarStyles(theme)
  // The order here is the order on screen. An absent age skips the formatter and is filtered out
  // below.
  const parts = isSponsored
    ? [
        { id: 'infobar-sponsored-override-text', text: overrideText, style: styles.override },
        { id: 'infobar-sponsored-text', text: sponsorName, style: styles.sponsor },
      ]
    : [
        { id: 'infobar-storyStatus-text', text: storyStatus, style: styles.status },
        { id: 'infobar-channel-text', text: channel, style: styles.channel },
        {
          id: 'infobar-timeSincePublish-text',
          text: timeSincePublish && formatTimeSincePublish(timeSincePublish),
          style: styles.age,
        },
      ]
  // Filtering comes before the separators are placed, so a missing part leaves no stray dot: "NEW"
  // and "3h" without a channel become two parts with one dot.
  const shown = parts.filter(({ text }) => text)
  if (shown.length === 0) return null

  // `at > 0` puts a separator before each part but the first. `Middot` already has a space on each
  // side, and ordinary stories add one more.
  return (
    <Text testID={isSponsored ? 'infobar-sponsored-view' : 'infoBar-view'} style={[styles.container, style]}>
      {shown.map((part, at) => (
        <Fragment key={part.id}>
          {at > 0 && <Text style={styles.separator}>{isSponsored ? Middot : ` ${Middot} `}</Text>}
          <Text testID={part.id} style={part.style}>
            {part.text!.trim()}
          </Text>
        </Fragment>
      ))}
    </Text>
  )
}
