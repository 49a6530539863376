import { StyleSheet, type ViewStyle } from 'react-native'

/**
 * By default, the player is as wide as its parent. The window's width would be too large in a browser, because it
 * includes the scrollbar.
 */
export const landscapeBlock = (size: ViewStyle = { width: '100%', aspectRatio: 16 / 9 }): ViewStyle => ({
  overflow: 'hidden',
  ...size,
})

export const PLAY_ICON = { width: 40, height: 40, color: '#DDDDDD' }
export const REPLAY_ICON = { width: 80, height: 80, color: '#4EABDD' }

export const styles = StyleSheet.create({
  block: { flex: 1, backgroundColor: '#000' },
  overlayBlock: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000',
  },
  /** The dark disc keeps the icon visible on bright posters. */
  playIcon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: '#000',
    opacity: 0.7,
  },
  failure: { padding: 16, color: '#FFF', fontSize: 14, fontWeight: '600', textAlign: 'center' },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: '#082B39', opacity: 0.7 },
})
