import { readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { iconNames } from './iconNames'
import { lettersOf, wordmark } from './wordmark'

const folder = join(dirname(require.resolve('@mdi/svg/package.json')), 'svg')

const svg = (viewBox: string, shapes: string, fill = 'currentColor') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}" fill="${fill}">${shapes}</svg>`

const outline = (name: string): string => {
  const [, d] = /<path d="([^"]+)"/.exec(readFileSync(join(folder, `${name}.svg`), 'utf8')) ?? []
  return `<path d="${d}"/>`
}

/** Logo of the station in the path: `…/flavors/{station}/…`. Paths without a station return the demo station's logo. */
function logoOf(path: string) {
  const [, station = 'kpal'] = /\/flavors\/(\w+)\//.exec(path) ?? []
  if (station === 'kpal') return svg('0 0 352 84', `<path d="${wordmark}" fill-rule="evenodd"/>`)
  const letters = lettersOf(station.toUpperCase())
  return svg('0 0 352 84', `<g fill="none" stroke="currentColor" stroke-width="15">${letters}</g>`)
}

/**
 * Icon of the Watch tab during a live broadcast, with a red dot. The tab bar moves this wide image to the right, so the
 * view box moves the icon to the left.
 */
const live = (icon: string) =>
  svg('1.5 -1.1 36 26.25', `${icon}<circle cx="24.5" cy="4" r="4.5" fill="#e0263c"/>`)

/** The app renders this icon larger than the space beside a quote. The wide margin keeps the mark inside that space. */
const quoteMark = svg('-16 -16 56 56', outline('format-quote-open'))

/** Illustration of a story card with arrows for swiping up and down. */
const shortsPrompt = svg(
  '0 0 239 204',
  '<rect x="72" y="6" width="96" height="192" rx="16" fill="#12345a"/>' +
    '<rect x="80" y="18" width="80" height="168" rx="8" fill="#dfeaf5"/>' +
    '<rect x="86" y="26" width="68" height="84" rx="5" fill="#3f86c4"/>' +
    '<path d="M86 110l22-34 16 20 12-14 18 28z" fill="#1c4f7d"/><circle cx="138" cy="46" r="9" fill="#ffd98a"/>' +
    '<rect x="86" y="120" width="64" height="8" rx="4" fill="#12345a"/><rect x="86" y="134" width="50" height="8" rx="4" fill="#8fa6bd"/>' +
    '<rect x="86" y="156" width="68" height="30" rx="5" fill="#f0a63a"/>' +
    '<path d="M196 142V66m0 0l-14 16m14-16l14 16" fill="none" stroke="#f0a63a" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>' +
    '<path d="M40 62v76m0 0l-14-16m14 16l14-16" fill="none" stroke="#8fa6bd" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>',
)

/**
 * SVG image for any asset path. Icons are filled shapes in the current colour, so the app can tint them with `color` or
 * `fill`. Weather icons are white by default.
 */
export function iconOf(path: string): string {
  const file = (path.split('/').pop() ?? '').replace(/\.svg$/i, '')
  if (file.startsWith('station-logo')) return logoOf(path)
  if (file === 'shorts_prompt') return shortsPrompt
  if (file === 'smart-quote-left') return quoteMark
  if (/^watch-live/i.test(file)) {
    return live(outline(file.endsWith('-focused') ? 'play-box' : 'play-box-outline'))
  }

  const isWeather = path.includes('/weather/icons/')
  const name =
    iconNames[file.toLowerCase()] ?? (isWeather ? 'weather-partly-cloudy' : 'newspaper-variant-outline')
  return svg('0 0 24 24', outline(name), isWeather ? '#ffffff' : undefined)
}
