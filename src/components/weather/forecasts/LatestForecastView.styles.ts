/*
 * Builds the styles for the forecast text: one set for the HTML tags and one for the views around
 * them. Theme values are spread after the defaults and replace them property by property.
 */
import type { MixedStyleRecord } from '@native-html/render'
import { StyleSheet } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

export type LatestForecastTheme = Partial<ApplicationTheme['weatherScreen']['latestForecast']>

/** Text that is taller than this is cut to `CUT_HEIGHT`. */
export const MAX_HEIGHT = 384
/**
 * Smaller than `MAX_HEIGHT`, so that a cut always hides a noticeable part: a text just above 384
 * loses about 72, never just a line's edge.
 */
const CUT_HEIGHT = 312

/**
 * Tags with `?? {}` have no defaults of their own and look as the theme says.
 */
export const generateTagStyles = (theme: LatestForecastTheme): MixedStyleRecord => ({
  h1: theme.h1 ?? {},
  h2: theme.h2 ?? {},
  h3: theme.h3 ?? {},
  h4: { fontWeight: 'bold', ...theme.h4 },
  h5: theme.h5 ?? {},
  h6: theme.h6 ?? {},
  p: { marginTop: 0, marginBottom: 30, ...theme.p },
  strong: { fontWeight: 'bold', ...theme.strong },
  em: { fontStyle: 'italic', ...theme.em },
  blockquote: { fontSize: 30, lineHeight: 40, fontStyle: 'italic', ...theme.blockquote },
  li: { fontSize: 16, lineHeight: 40, ...theme.li },
  a: { textDecorationLine: 'underline', ...theme.a },
  strike: { textDecorationLine: 'line-through', ...theme.strike },
})

/**
 * Without a height, an expanded text takes its natural size. `longText` is applied after `text`,
 * so its bottom margin of -15 replaces -16.
 */
export const generateLatestForecastStyles = (theme: LatestForecastTheme, expanded: boolean) =>
  StyleSheet.create({
    block: { width: '100%', marginBottom: 13, overflow: 'hidden' },
    text: { paddingLeft: 16, paddingRight: 20, marginBottom: -16 },
    longText: { height: expanded ? undefined : CUT_HEIGHT, marginBottom: -15, overflow: 'hidden' },
    listsPrefixes: { marginRight: 5, fontSize: 16, lineHeight: 40, ...theme.listsPrefixes },
    fade: { position: 'absolute', bottom: -5, width: '100%', height: 85, justifyContent: 'flex-end' },
    seeMore: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
    seeMoreText: { paddingTop: 3, fontWeight: 'bold', textAlign: 'center', ...theme.seeMore },
    side: { flex: 1, paddingLeft: 5 },
  })
