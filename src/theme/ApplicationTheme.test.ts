/*
 * Builds whole themes from the colour schemes and checks their colour strings, the reuse of
 * unchanged objects and the lookup of a scheme by name. Each call to `theme` is compared with the
 * result of the call before it, so the order of calls matters in the sharing test.
 */
import { theme } from './ApplicationTheme'
import { Blue, Green, Grey, Red, selectThemeColors } from './colorSchemes'

/** Lists all strings of the theme with their paths. */
function texts(value: unknown, path = ''): [path: string, text: string][] {
  if (typeof value === 'string') return [[path, value]]
  if (typeof value !== 'object' || value === null) return []
  return Object.entries(value).flatMap(([key, inner]) => texts(inner, `${path}.${key}`))
}

const isColor = /^(#[0-9a-f]{6}([0-9a-f]{2})?|transparent|red)$/i
/**
 * The ending `\w*$` cannot cross a dot, so the last key of a path decides:
 * `.navigator.titleFontWeight` is left out of the colour check.
 */
const isStyleWord =
  /(align|justify|display|position|textTransform|textDecoration|fontStyle|flexDirection|weight|width|statusBarContent)\w*$/i

test.each([Blue, Green, Grey, Red])('every colour of a scheme is valid on Android', (scheme) => {
  for (const isDark of [false, true]) {
    const colors = texts(theme(scheme(isDark))).filter(([path]) => !isStyleWord.test(path))
    // Without this minimum, a filter that dropped every path would pass the next check with an
    // empty list.
    expect(colors.length).toBeGreaterThan(400)
    expect(colors.filter(([, text]) => !isColor.test(text))).toEqual([])
  }
})

test('styles that are equal in both modes stay the same object', () => {
  const light = theme(Blue(false))
  expect(theme(Blue(false))).toBe(light)

  const dark = theme(Blue(true))
  expect(dark.storyScreen.hero).not.toBe(light.storyScreen.hero)
  expect(dark.storyScreen.hero.tablet).toBe(light.storyScreen.hero.tablet)
  expect(light.feed.feedScreenTheme.backgroundColor).toBe('#FFFFFF')

  // Green ignores its argument, so the second call gets equal colours and returns the object
  // stored by the first.
  expect(theme(Green(true))).toBe(theme(Green(false)))
})

test.each([
  ['Red', Red],
  ['GREY', Grey],
  ['gray', Blue],
  ['', Blue],
  [undefined, Blue],
])('finds the colour scheme for the name %p', (name, scheme) => {
  expect(selectThemeColors(name, true)).toEqual(scheme(true))
})
