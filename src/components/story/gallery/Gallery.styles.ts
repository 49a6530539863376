import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { RAIL_SPACE, THUMBNAIL_GAP, THUMBNAIL_SIZE } from './gallerySizes'

type TabletGroup = { thumbnailMedia: ImageStyle; caption: TextStyle }

export type GalleryTheme = {
  fullscreenBackgroundColor: string
  fullscreenCaptionColor: string
  accentColor: string
  close: { color: string }
  caption: { color: string }
  tablet: { fullScreen: TabletGroup; common: TabletGroup }
}

type Options = {
  isTablet: boolean
  isFullScreen: boolean
  theme: GalleryTheme
  safeAreaTopInset?: number
  safeAreaBottomInset?: number
}

const fullScreenGroups = ({ theme, safeAreaTopInset = 0, safeAreaBottomInset = 0 }: Options) => ({
  container: {
    position: 'absolute',
    inset: 0,
    zIndex: 99,
    backgroundColor: theme.fullscreenBackgroundColor,
  } as ViewStyle,
  media: { flex: 1, overflow: 'hidden' } as ViewStyle,
  caption: {
    paddingHorizontal: 15,
    fontSize: 13,
    lineHeight: 18,
    color: theme.fullscreenCaptionColor,
  } as TextStyle,
  rail: { paddingVertical: RAIL_SPACE / 2, marginBottom: safeAreaBottomInset } as ViewStyle,
  close: {
    position: 'absolute',
    top: safeAreaTopInset + 20,
    right: 20,
    padding: 15,
    color: theme.close.color,
    // A long caption lifts the picture below it.
    textShadowColor: 'black',
    textShadowRadius: 4,
  } as TextStyle,
})

const inlineGroups = ({ theme }: Options) => ({
  container: {} as ViewStyle,
  media: { overflow: 'hidden' } as ViewStyle,
  caption: {
    paddingTop: 12,
    paddingHorizontal: 16,
    fontSize: 12,
    lineHeight: 18,
    fontStyle: 'italic',
    color: theme.caption.color,
  } as TextStyle,
  rail: { paddingBottom: 10 } as ViewStyle,
  close: {} as TextStyle,
})

export function generateGalleryStyles(options: Options) {
  const { isTablet, isFullScreen, theme } = options
  const groups = isFullScreen ? fullScreenGroups(options) : inlineGroups(options)
  const tablet = theme.tablet[isFullScreen ? 'fullScreen' : 'common']
  return StyleSheet.create({
    ...groups,
    caption: { ...groups.caption, ...(isTablet && !isFullScreen && tablet.caption) },
    thumbnail: {
      width: THUMBNAIL_SIZE,
      height: THUMBNAIL_SIZE,
      marginLeft: THUMBNAIL_GAP,
      borderRadius: 5,
      borderColor: theme.accentColor,
      ...(isTablet && tablet.thumbnailMedia),
    } as ImageStyle,
    adPip: {
      marginLeft: THUMBNAIL_GAP,
      width: 10,
      height: 10,
      borderRadius: 10,
      backgroundColor: theme.accentColor,
    },
  })
}

export type GalleryStyles = ReturnType<typeof generateGalleryStyles>
