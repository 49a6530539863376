/*
 * Turns the theme and the available width into the player's styles, so they must be generated
 * again when either changes. The picture gets a 16:9 height: a width of 320 gives 180.
 */
import { StyleSheet } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

/**
 * The player also adds this to the height of its loading view, so the switch row and that sum have
 * to use the same value.
 */
export const AUTO_PLAY_TOGGLE_CONTAINER_HEIGHT = 37

export const generateWatchVideoPlayerStyles = (
  theme: ApplicationTheme['watch']['videoPlayer'],
  width: number,
) =>
  StyleSheet.create({
    container: {
      width,
      // Shrinks only if the list of videos is at its minimum height.
      flexShrink: 1,
      overflow: 'hidden',
      ...theme.videoPlayerContainer,
      ...theme.videoPlayerContentContainer,
    },
    picture: { height: (width * 9) / 16, flexShrink: 1 },
    fill: { width: '100%', height: '100%' },
    loader: { alignItems: 'center', justifyContent: 'center' },
    autoPlayToggle: {
      height: AUTO_PLAY_TOGGLE_CONTAINER_HEIGHT,
      alignItems: 'flex-end',
      justifyContent: 'center',
      paddingVertical: 5,
      paddingRight: 15,
    },
    autoPlayLabel: { fontSize: 14, ...theme.autoPlayToggle.label, fontWeight: '600' },
  })
