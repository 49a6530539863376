import { Fragment, useMemo } from 'react'
import { Text, View, type ViewProps } from 'react-native'
import { useFreshAge } from '@/components/cards'
import { Gradient } from '@/components/kit/Gradient'
import { TabSeparatorDot } from '@/components/kit/TabSeparatorDot'
import { ShareButton } from '@/components/share'
import { AdsVideoType } from '@/data/ads'
import type { WatchTeaser } from '@/data/watch'
import { formatTimeSince } from '@/lib/timeTexts'
import { transparentize } from '@/lib/transparentize'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { getVtypeParam } from './getVtypeParam'
import { generateVideoStatusBarStyles } from './VideoStatusBar.styles'

type VideoStatusBarProps = ViewProps & {
  nowPlaying: WatchTeaser
  /** "NEW" or "UPDATED" in the reader's language. Empty for other videos. */
  status: string
  shareUrl?: string
  onShare: () => void
  theme: ApplicationTheme['watch']['videoPlayer']['videoStatusBar']
}

/** Line below the player with the video's status, section and age. */
export function VideoStatusBar({
  nowPlaying,
  status,
  shareUrl,
  onShare,
  theme,
  ...viewProps
}: VideoStatusBarProps) {
  const styles = useMemo(() => generateVideoStatusBarStyles(theme), [theme])
  const { sectionDisplayName, timeSincePublish, publishedDate, analytics } = nowPlaying
  // Hide the age of a live video that was only seconds old when the list loaded. Its publishing date may be wrong,
  // because the service sometimes returns the current time instead.
  const hasAge = getVtypeParam(analytics.label) === AdsVideoType.VOD || /[mhd]$/.test(timeSincePublish)
  const age = useFreshAge(() => (hasAge ? formatTimeSince(publishedDate) : ''))
  const isNew = status.toLowerCase() === 'new'
  const texts = [
    { text: status, style: isNew ? styles.newStatus : styles.updatedStatus, testID: 'status-text' },
    { text: sectionDisplayName.toUpperCase(), style: styles.channel },
    { text: age, style: styles.age },
  ].filter(({ text }) => text !== '')

  return (
    <View {...viewProps} style={styles.container}>
      <Gradient
        colors={[
          transparentize(theme.gradientBaseColor, 20),
          transparentize(theme.gradientBaseColor, 10),
          transparentize(theme.gradientBaseColor, 0),
        ]}
        style={styles.content}
      >
        <View style={styles.texts}>
          {texts.map(({ text, ...look }, at) => (
            <Fragment key={at}>
              {at > 0 && <TabSeparatorDot style={styles.dot} />}
              <Text numberOfLines={1} {...look}>
                {text}
              </Text>
            </Fragment>
          ))}
        </View>
        {shareUrl && (
          <ShareButton
            accessibilityLabel="Share"
            hitSlop={12}
            testID="share-button"
            iconStyle={styles.shareIcon}
            onPress={onShare}
          />
        )}
      </Gradient>
    </View>
  )
}
