import type { MixedStyleDeclaration, MixedStyleRecord } from '@native-html/render'
import { StyleSheet } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

export type StoryBodyTheme = ApplicationTheme['storyScreen']['body']

/** Size of the SVG with the quotation mark, which includes a wide margin around the mark. */
export const SVG_WIDTH = 80
export const SVG_HEIGHT = 80

/** Removes the default margins of HTML blocks. The styles below set their own spacing. */
const noMargins = { marginTop: 0, marginBottom: 0, marginLeft: 0, marginRight: 0 }

/** Text styles of a story by HTML tag. On tablets, all headings look the same except for their size. */
export function tagStylesGenerator(theme: StoryBodyTheme, isTablet: boolean): MixedStyleRecord {
  const heading = (phone: MixedStyleDeclaration, tabletSize: number) => ({
    ...noMargins,
    ...(isTablet ? { color: theme.textColor, fontSize: tabletSize } : phone),
  })
  const quote = { fontWeight: '600', fontStyle: 'italic', flexGrow: 1, flexShrink: 1 } as const
  const list = { fontSize: 16, lineHeight: 26, letterSpacing: -0.2 }
  const inset = { paddingTop: 8, paddingBottom: 8 }
  const sizes = isTablet ? { fontSize: 20, lineHeight: 32 } : { fontSize: 16, lineHeight: 26 }
  const text = { ...sizes, letterSpacing: -0.2 }
  return {
    p: { ...theme.p, ...noMargins, ...inset, ...text },
    // These elements need text styles too, because they can contain text without a `p`.
    div: text,
    center: text,
    details: { ...text, ...inset },
    table: { ...text, ...inset },
    figure: { ...noMargins, ...text, ...inset },
    blockquote: {
      ...theme.blockquote,
      ...noMargins,
      ...quote,
      ...sizes,
      letterSpacing: isTablet ? -0.2 : -0.18,
    },
    a: { ...theme.a, fontSize: sizes.fontSize },
    h1: heading({ ...theme.h1, fontSize: 30, lineHeight: 34, fontWeight: 'normal' }, 32),
    h2: heading({ ...theme.h2, ...inset, fontSize: 20, lineHeight: 26, fontWeight: 'bold' }, 30),
    h3: heading({ ...theme.h3, fontSize: 16, lineHeight: 22, fontWeight: 'normal' }, 28),
    h4: heading({ ...theme.h4, fontSize: 12, lineHeight: 18, fontWeight: 'bold' }, 26),
    h5: heading({ ...theme.h5, fontSize: 11, lineHeight: 16, fontWeight: 'bold' }, 24),
    h6: heading({ ...theme.h6, fontSize: 10, lineHeight: 14, fontWeight: 'bold' }, 22),
    ul: { ...theme.ul, ...noMargins, ...list },
    ol: { ...theme.ol, ...noMargins, ...list },
    li: isTablet ? sizes : {},
    strong: theme.strong,
    em: theme.em,
    strike: theme.strike,
  }
}

export const componentStylesGenerator = (isTablet: boolean) =>
  StyleSheet.create({
    blockquoteContainer: {
      flexDirection: 'row',
      alignItems: 'stretch',
      paddingVertical: isTablet ? 8 : 24,
      paddingHorizontal: 16,
    },
    smartQuoteLeft: {
      width: 24,
      height: 24,
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
  })
