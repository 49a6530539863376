/*
 * Computes the gallery's style sheet from the theme, the device type and the mode. One of two
 * builders supplies the base groups for full screen or for the story, then the theme's tablet
 * values are laid over them, and thumbnail and ad marker styles are added for both modes.
 */
import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { RAIL_SPACE, THUMBNAIL_GAP, THUMBNAIL_SIZE } from './gallerySizes'

type TabletGroup = { thumbnailMedia: ImageStyle; caption: TextStyle }
type TabletFullScreen = TabletGroup & { thumbnailContainer: { marginBottom: number } }

export type GalleryTheme = {
  fullscreenBackgroundColor: string
  fullscreenCaptionColor: string
  accentColor: string
  close: { color: string }
  caption: { color: string }
  tablet: { fullScreen: TabletFullScreen; common: TabletGroup }
}

/**
 * Only the full screen reads the insets. They count as 0 when left out.
 */
type Options = {
  isTablet: boolean
  isFullScreen: boolean
  theme: GalleryTheme
  safeAreaTopInset?: number
  safeAreaBottomInset?: number
}

/**
 * The caption's `bottom` is the height of the thumbnail rail plus the lower inset;
 * `FullScreenCaption` uses it as the height of a spacer, not as a position. The rail's margin is
 * the larger of inset and tablet margin, not their sum: 34 and 20 give 34. On phones it is just
 * the inset. With a top inset of 47, the close button sits at 67.
 */
const fullScreenGroups = ({ isTablet, theme, safeAreaTopInset = 0, safeAreaBottomInset = 0 }: Options) => ({
  container: {
    position: 'absolute',
    inset: 0,
    zIndex: 99,
    backgroundColor: theme.fullscreenBackgroundColor,
  } as ViewStyle,
  linearGradient: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: '30%',
    pointerEvents: 'none',
  } as ViewStyle,
  media: { flex: 1, overflow: 'hidden' } as ViewStyle,
  heroItem: { flex: 1 } as ViewStyle,
  caption: {
    bottom: THUMBNAIL_SIZE + RAIL_SPACE + safeAreaBottomInset,
    paddingHorizontal: 15,
    fontWeight: '300',
    fontSize: 12,
    color: theme.fullscreenCaptionColor,
  } as TextStyle,
  rail: {
    paddingTop: RAIL_SPACE,
    marginBottom: Math.max(
      safeAreaBottomInset,
      isTablet ? theme.tablet.fullScreen.thumbnailContainer.marginBottom : 0,
    ),
  } as ViewStyle,
  close: {
    position: 'absolute',
    top: safeAreaTopInset + 20,
    right: 20,
    padding: 15,
    color: theme.close.color,
    // Keeps the button readable above an enlarged image.
    textShadowColor: 'black',
    textShadowRadius: 4,
  } as TextStyle,
})

/**
 * Has the same keys as the full-screen groups, some of them empty, so that components can use each
 * style in both modes without a check.
 */
const inlineGroups = ({ theme }: Options) => ({
  container: {} as ViewStyle,
  linearGradient: {} as ViewStyle,
  media: { overflow: 'hidden' } as ViewStyle,
  heroItem: { paddingBottom: 8 } as ViewStyle,
  caption: {
    paddingTop: 12,
    paddingHorizontal: 16,
    fontWeight: '300',
    fontSize: 12,
    lineHeight: 18,
    letterSpacing: -0.2,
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
  // Later spreads win, so the theme's tablet values replace the defaults above them. On phones,
  // `false` is spread, which adds nothing.
  return StyleSheet.create({
    ...groups,
    caption: { ...groups.caption, ...(isTablet && tablet.caption) },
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
