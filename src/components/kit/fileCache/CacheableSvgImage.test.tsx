import { render } from '@testing-library/react'
import { CacheableSvgImage } from '.'

/** The URLs in this test are the SVG text itself. */
jest.mock('./loadSvg', () => ({
  loadedSvgs: { get: jest.requireActual('react-native-svg').parse },
  loadSvg: () => new Promise(() => {}),
}))

const PATH = '<path d="M4 4l8 8 8-8"/>'

it.each([
  ['an outline without a colour', `<svg>${PATH}</svg>`, 'red'],
  ['one in the current colour', `<svg fill="currentColor">${PATH}</svg>`, 'currentColor'],
  ['one with a colour of its own', `<svg fill="#0A0">${PATH}</svg>`, '#0A0'],
  ['one of strokes', `<svg fill="none" stroke="currentColor">${PATH}</svg>`, 'none'],
  ['one of strokes by its style', `<svg style="fill: none; stroke: currentColor">${PATH}</svg>`, 'none'],
  ['one whose parts have their colours', `<svg><g fill="#0A0">${PATH}</g></svg>`, '#0A0'],
])('fills %s', (_kind, url, fill) => {
  const { container } = render(
    <CacheableSvgImage url={url} style={{ width: 24, height: 24, color: 'red' }} />,
  )
  expect(container.querySelector('path')!.closest('[fill]')!.getAttribute('fill')).toBe(fill)
  expect(container.querySelector('svg')!.getAttribute('color')).toBe('red')
})
