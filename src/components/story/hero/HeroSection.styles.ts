/*
 * Defines the theme of a story's top and derives its stylesheet for phone or tablet.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

export type HeroTheme = {
  title: TextStyle
  byLine: TextStyle
  date: TextStyle
  status: TextStyle
  caption: TextStyle
  paddingHorizontal: number
  video: ViewStyle
  loaders: { animationBackgroundColor: string; animationForegroundColor: string }
  topicHeading: TextStyle
  horizontalBar: ViewStyle
  topicLink: TextStyle
  tablet: { title: TextStyle; info: TextStyle; byLine: TextStyle; date: TextStyle }
}

/**
 * Later entries win. The title's size of 24 replaces the theme's, and the tablet's title can
 * replace it again; on a phone, spreading `false` adds nothing. `info` is different: the tablet's
 * style replaces the phone's entirely, so it has to bring its own padding. In `caption`, the fixed
 * values override the theme.
 */
export const generateHeroStyles = (theme: HeroTheme, isTablet: boolean) =>
  StyleSheet.create({
    title: {
      ...theme.title,
      paddingHorizontal: theme.paddingHorizontal,
      fontSize: 24,
      ...(isTablet && theme.tablet.title),
    },
    info: isTablet ? theme.tablet.info : { paddingHorizontal: theme.paddingHorizontal, paddingVertical: 18 },
    byLine: { ...theme.byLine, ...(isTablet && theme.tablet.byLine) },
    date: { ...theme.date, marginTop: 8, ...(isTablet && theme.tablet.date) },
    bold: { fontWeight: 'bold' },
    video: theme.video,
    caption: {
      ...theme.caption,
      fontWeight: '300',
      fontSize: 12,
      fontStyle: 'italic',
      letterSpacing: -0.2,
      lineHeight: 18,
      marginTop: 8,
      marginHorizontal: 16,
    },
  })

export type HeroStyles = ReturnType<typeof generateHeroStyles>
