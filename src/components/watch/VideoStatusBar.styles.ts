/*
 * Builds the styles of the status bar from defaults and the theme. The theme is spread after the
 * defaults and so overrides them, except for the `flexShrink` of `channel`, which comes last.
 */
import { StyleSheet } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

/**
 * No longer the real height if the theme's `container` sets one.
 */
export const VIDEO_STATUS_BAR_CONTAINER_HEIGHT = 29

export const generateVideoStatusBarStyles = (
  theme: ApplicationTheme['watch']['videoPlayer']['videoStatusBar'],
) => {
  // Without `as const`, the weight would widen to `string`, which the style types reject.
  const text = { color: '#FFF', fontSize: 12, fontWeight: 'bold' as const }
  return StyleSheet.create({
    container: {
      height: VIDEO_STATUS_BAR_CONTAINER_HEIGHT,
      width: '100%',
      borderBottomWidth: 1,
      ...theme.container,
    },
    content: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      ...theme.contentContainer,
    },
    texts: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
    newStatus: { ...text, ...theme.newStatusText },
    updatedStatus: { ...text, ...theme.updatedStatusText },
    channel: { ...text, ...theme.channelText, flexShrink: 1 },
    age: { ...text, ...theme.timeSincePublishText },
    dot: { marginHorizontal: 5, ...theme.separatorDot },
    shareIcon: { fontSize: 20, ...theme.shareButtonIconStyle },
  })
}
