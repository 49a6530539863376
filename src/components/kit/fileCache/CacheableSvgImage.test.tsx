/*
 * Renders `CacheableSvgImage` with drawings that are available on the first render, and checks
 * which fill the path ends up with. The mocked `loadedSvgs.get` parses the URL as SVG, so no case
 * has to wait for a load.
 */
import { render } from '@testing-library/react'
import { CacheableSvgImage } from '.'

/** The URLs in this test are the SVG text itself. */
jest.mock('./loadSvg', () => ({
  loadedSvgs: { get: jest.requireActual('react-native-svg').parse },
  // The component still calls this on mount. A promise that stays pending neither replaces the
  // drawing nor counts as a failure.
  loadSvg: () => new Promise(() => {}),
}))

const PATH = '<path d="M4 4l8 8 8-8"/>'

it.each([
  ['fills an icon that has no colour with the colour of the style', `<svg>${PATH}</svg>`, 'red'],
  ['keeps the fill "currentColor"', `<svg fill="currentColor">${PATH}</svg>`, 'currentColor'],
  ['keeps the colour of an icon', `<svg fill="#0A0">${PATH}</svg>`, '#0A0'],
  [
    'does not fill an icon that consists of strokes',
    `<svg fill="none" stroke="currentColor">${PATH}</svg>`,
    'none',
  ],
  [
    'does not fill an icon whose style attribute sets strokes',
    `<svg style="fill: none; stroke: currentColor">${PATH}</svg>`,
    'none',
  ],
  ['keeps the colours of the parts of an icon', `<svg><g fill="#0A0">${PATH}</g></svg>`, '#0A0'],
])('%s', (_kind, url, fill) => {
  const { container } = render(
    <CacheableSvgImage url={url} style={{ width: 24, height: 24, color: 'red' }} />,
  )
  // `closest` starts at the path and climbs, so it finds the fill that the path inherits. In the
  // last case that is "#0A0" from the group, although the root is filled with "red".
  expect(container.querySelector('path')!.closest('[fill]')!.getAttribute('fill')).toBe(fill)
  expect(container.querySelector('svg')!.getAttribute('color')).toBe('red')
})
