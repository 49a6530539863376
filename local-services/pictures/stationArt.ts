/*
 * Turns the path of one of the station's own images into a function that draws it as SVG text.
 * stationImage only looks at the path and returns the drawing; the size comes later, when the
 * caller runs it. Flat pictures are put together from shapes and wrapped by frame, while the promo
 * and the weather skies go through a Canvas with a random source made from a fixed string.
 * Whatever the output size, shapes here use coordinates of 1600 by 900.
 */
import { random } from '../random'
import { Canvas } from './canvas'
import { moods, type MoodName } from './moods'
import { circle, ellipse, group, line, mix, polygon, rect } from './shapes'
import { rainLines } from './land'
import { scenes } from './scenes'
import { sign } from './wordmark'

type Art = (width: number, height: number) => string

/**
 * Slice scales the drawing until it covers the whole output and cuts off the rest evenly on both
 * sides. At 900 by 900 the scale is 1, so only x from 350 to 1250 is seen.
 */
const frame = (width: number, height: number, shapes: string, defs = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 1600 900" preserveAspectRatio="xMidYMid slice"><defs>${defs}</defs>${shapes}</svg>`

const shade = (from: string, to: string) =>
  `<linearGradient id="shade" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

/** Image for stories that have none: the station's logo on a blue background. */
const placeholder: Art = (width, height) =>
  frame(
    width,
    height,
    rect(0, 0, 1600, 900, 'url(#shade)') +
      [520, 700, 880].map((radius) => circle(800, 980, radius, '#ffffff', 0.05)).join('') +
      group(sign('#ffffff'), 448, 366, 2),
    shade('#1d5c96', '#0c2748'),
  )

/**
 * Light colour first, dark second. The keys are file names without extension, and stationImage
 * tests against them, so a new key also makes a new path count as an alert.
 */
const alertColors: Record<string, readonly [string, string]> = {
  'general-alert': ['#ee8a2b', '#8f3f05'],
  'school-closure': ['#f0b13a', '#8f5a05'],
  'breaking-news': ['#dc2b42', '#5c0614'],
  breaking: ['#dc2b42', '#5c0614'],
  elections: ['#3b6fc4', '#14254d'],
  weather: ['#12b8b8', '#0a4456'],
  'live-event': ['#47c05a', '#0f4a24'],
}

/**
 * Drawn around the point 0, 0, because alertArt moves the sign to the middle and enlarges it. The
 * two breaking types have no entry and get breakingSign.
 */
const alertSigns: Record<string, string> = {
  'general-alert':
    polygon([0, -130, 150, 120, -150, 120], '#ffffff') +
    rect(-11, -52, 22, 100, '#8f3f05', 1, 10) +
    circle(0, 84, 14, '#8f3f05'),
  'school-closure':
    polygon([-170, -20, 0, -130, 170, -20], '#ffffff') +
    rect(-140, -20, 280, 140, '#ffffff') +
    rect(-32, 30, 64, 90, '#8f5a05') +
    circle(0, -54, 22, '#8f5a05') +
    line('M0 -130V-190L60 -172L0 -154', '#ffffff', 9),
  elections:
    rect(-130, -10, 260, 140, '#ffffff', 1, 10) +
    rect(-80, -2, 160, 14, '#14254d', 1, 6) +
    polygon([-70, -130, 70, -130, 70, 4, -70, 4], '#dfe7f5') +
    line('M-34 -70L-8 -40L40 -102', '#c8372f', 17),
  weather:
    ellipse(-40, 0, 110, 74, '#ffffff') +
    circle(50, -40, 84, '#ffffff') +
    ellipse(90, 14, 90, 62, '#ffffff') +
    polygon([10, 50, -50, 150, 0, 150, -26, 230, 74, 116, 22, 116, 56, 50], '#ffd34f'),
  'live-event':
    circle(0, 0, 46, '#ffffff') +
    line(
      'M-80 -80A113 113 0 0 0 -80 80M80 -80A113 113 0 0 1 80 80M-124 -124A175 175 0 0 0 -124 124M124 -124A175 175 0 0 1 124 124',
      '#ffffff',
      20,
    ),
}
const breakingSign = polygon([30, -170, -110, 30, -10, 30, -40, 170, 110, -40, 10, -40], '#ffffff')

/** Background of an alert in the drawer. The colour of the alert's type fades into the dark colour of the drawer. */
const drawerArt =
  (type: string): Art =>
  (width, height) => {
    const [light, dark] = alertColors[type]!
    // The layers lie in this order: dark base, glow near the circles, then a fade that is fully
    // #141414 from 80% down, at y 720, and so hides what lies below.
    return frame(
      width,
      height,
      rect(0, 0, 1600, 900, dark) +
        rect(0, 0, 1600, 900, 'url(#glow)') +
        [260, 420, 580].map((radius) => circle(1320, 260, radius, '#ffffff', 0.04)).join('') +
        rect(0, 0, 1600, 900, 'url(#sink)'),
      `<radialGradient id="glow" cx=".82" cy=".25" r=".7"><stop stop-color="${light}"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></radialGradient>` +
        '<linearGradient id="sink" x2="0" y2="1"><stop offset=".2" stop-color="#141414" stop-opacity=".25"/><stop offset=".8" stop-color="#141414"/></linearGradient>',
    )
  }

/** Image for alerts that have no image of their own. */
const alertArt =
  (type: string): Art =>
  (width, height) => {
    const [light, dark] = alertColors[type]!
    // Each ray is a triangle from 800, 1000, below the picture, to a 100 wide edge above it. The
    // nine edges run from x -160 to 1780, so the fan spans the full width at the top.
    const rays = Array.from({ length: 9 }, (_, nth) =>
      polygon([800, 1000, nth * 230 - 160, -40, nth * 230 - 60, -40], '#ffffff', 0.06),
    )
    return frame(
      width,
      height,
      rect(0, 0, 1600, 900, 'url(#shade)') +
        rays.join('') +
        group(alertSigns[type] ?? breakingSign, 800, 440, 1.5),
      shade(light, dark),
    )
  }

const promo: Art = (width, height) => {
  const canvas = new Canvas(random('promo'), moods.dusk)
  // The logo is 352 by 84 and drawn at double size, 704 by 168, so 448 and 366 centre it. The
  // half-clear blue over the harbor keeps the white letters readable.
  return canvas.picture(
    scenes.harbor.draw(canvas) + rect(0, 0, 1600, 900, '#0c2748', 0.45) + group(sign('#ffffff'), 448, 366, 2),
    width,
    height,
  )
}

type Conditions = {
  mood: MoodName
  clouds?: number
  rain?: number
  snow?: number
  bolt?: boolean
  fog?: boolean
}

/** Sky for a weather code. The file names of the app's background images contain these codes. */
function conditionsOf(code: number): Conditions {
  const among = (...codes: number[]) => codes.includes(code)
  if (among(0, 1, 2, 3, 4, 37, 38, 84, 95, 96)) return { mood: 'overcast', clouds: 16, rain: 110, bolt: true }
  if (code === 47) return { mood: 'night', clouds: 14, rain: 90, bolt: true }
  if (among(5, 7, 13, 14, 15, 16, 41, 42, 43, 46, 74, 77, 79, 80, 83))
    return { mood: 'overcast', clouds: 9, snow: 130 }
  if (among(6, 8, 9, 10, 11, 12, 17, 18, 35, 39, 40, 45, 76, 82, 87, 88, 89, 90))
    return { mood: 'overcast', clouds: 12, rain: 140 }
  if (among(19, 20, 21, 22, 70, 72, 75)) return { mood: 'overcast', clouds: 8, fog: true }
  if (among(31, 33, 97, 102)) return { mood: 'night' }
  // Twelve clouds, as for code 27, also remove the moon, since weatherBackground draws it only
  // below that number; 29 gets five and keeps it.
  if (among(27, 29, 98, 99, 103)) return { mood: 'night', clouds: among(29, 98) ? 5 : 12 }
  if (among(26, 28, 44, 67, 69)) return { mood: 'day', clouds: 15 }
  // Codes in no list end up here too, so an unknown number still gets a sky.
  return { mood: 'day', clouds: among(32, 36, 85) ? 1 : 6 }
}

const weatherBackground =
  (code: number): Art =>
  (width) => {
    const { mood, clouds = 0, rain = 0, snow = 0, bolt, fog } = conditionsOf(code)
    const canvas = new Canvas(random(`weather ${code}`), moods[mood])
    const { luck } = canvas
    const mist = canvas.blur(40)
    // Only a wet or stormy overcast sky turns the clouds gray; snow, fog and night storms pass
    // undefined.
    const gray = mood === 'overcast' && (rain || bolt) ? '#5d6c7a' : undefined
    // The height comes from the width alone: 1024 gives 644, whatever height the caller passes.
    return canvas.picture(
      canvas.sky() +
        (mood === 'day' && clouds < 12 ? canvas.glow(980, 210, 420) + circle(980, 210, 66, '#fffbe6') : '') +
        (mood === 'night' && clouds < 12
          ? canvas.glow(960, 200, 240) + circle(960, 200, 44, '#f6f2dc')
          : '') +
        canvas.clouds(clouds, 40, 420, gray) +
        (bolt ? line('M860 200L800 350L850 352L770 540', '#fff3b8', 8) : '') +
        canvas.hills(690, 60, 0.5) +
        canvas.hills(770, 40, 0.2) +
        canvas.trees(26, 830, 110, mix(canvas.mood.land, '#0c1c18', 0.3)) +
        canvas.hills(850, 20, 0) +
        rainLines(canvas, rain) +
        Array.from({ length: snow }, () =>
          circle(luck.between(0, 1600), luck.between(0, 900), luck.next() * 6 + 2, '#ffffff', 0.85),
        ).join('') +
        (fog
          ? `<g filter="${mist}">${[420, 560, 700].map((y) => ellipse(800, y, 1100, 60, '#eef1f2', 0.75)).join('')}</g>`
          : ''),
      width,
      Math.round((width * 161) / 256),
      true,
    )
  }

/** Returns the drawing for one of the station's own images, such as a weather background. Undefined for other paths. */
export function stationImage(path: string): Art | undefined {
  const file = path.split('/').pop() ?? ''
  const name = file.replace(/\.\w+$/, '')
  if (name.startsWith('station-placeholder') || path.includes('/defaults/')) return placeholder
  if (name === 'app_promo_graphic') return promo
  // Must come before the next test, because these paths contain /alerts/ as well and would get the
  // drawer background.
  if (name in alertColors && path.includes('/alerts/fallback-images/')) return alertArt(name)
  if (name in alertColors && path.includes('/alerts/')) return drawerArt(name)
  const code = /^wbg-(\d+)m?$/.exec(name)?.[1]
  // The code is still text here, so "0" counts as found; as a number it would be skipped.
  if (code) return weatherBackground(Number(code))
  return undefined
}
