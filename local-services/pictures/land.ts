/*
 * Builds landscape, sea, weather and space pictures as strings of SVG shapes, and supplies the
 * scene type, the standing figure and the rain that other modules can import. Each draw function
 * takes one canvas, reads its mood colours, gradients, filters and random values, and joins shapes
 * from backdrop to foreground, since later shapes cover earlier ones. Where a random layout is
 * needed twice or must be split, it is stored in a constant before the picture is joined. Fixed
 * objects such as the whale or barn are plain strings built at load and placed with group.
 */
import { HEIGHT, WIDTH, type Canvas } from './canvas'
import type { MoodName } from './moods'
import { circle, ellipse, group, line, mix, path, polygon, rect } from './shapes'

/**
 * The contract of a scene: draw returns bare SVG shapes without an outer svg element, so the
 * caller has to supply one.
 */
export type SceneArt = { moods: readonly MoodName[]; draw: (canvas: Canvas) => string }

/**
 * Each bird is one stroke of two curves that meet at (x, y). The size is half the wingspan, so 20
 * gives a bird 40 wide with wing tips 8 above the body.
 */
const gulls = (canvas: Canvas, count: number) =>
  Array.from({ length: count }, () => {
    const x = canvas.luck.between(300, 1300)
    const y = canvas.luck.between(90, 330)
    const size = canvas.luck.between(9, 20)
    return line(
      `M${x - size} ${y - size * 0.4}Q${x - size * 0.4} ${y - size * 0.7} ${x} ${y}Q${x + size * 0.4} ${y - size * 0.7} ${x + size} ${y - size * 0.4}`,
      '#27303f',
      3,
      0.7,
    )
  }).join('')

export const landScenes = {
  mountains: {
    moods: ['dawn', 'day', 'golden', 'overcast'],
    draw: (c) =>
      c.sky() +
      c.glow(c.luck.between(500, 1100), 260, 420) +
      c.clouds(5) +
      c.peaks(690, c.luck.between(430, 540)) +
      c.hills(640, 50, 0.4) +
      c.trees(46, 770, 120, mix(c.mood.land, '#10261c', 0.4)) +
      c.hills(790, 22, 0, mix(c.mood.land, '#10261c', 0.5)) +
      c.trees(14, 920, 230, '#0f2019'),
  },
  forest: {
    moods: ['dawn', 'overcast', 'day'],
    // Each mist band is painted after one row of trees and before the next, so it veils only what
    // lies behind it. The amount of sky colour mixed into the trees falls from 0.6 to 0.25 to none
    // as the rows come nearer.
    draw: (c) => {
      const mist = c.blur(30)
      return (
        c.sky() +
        c.glow(800, 330, 560) +
        c.trees(42, 560, 260, mix('#2f5543', c.mood.sky[2], 0.6)) +
        `<g filter="${mist}">${ellipse(800, 570, 1000, 60, c.mood.light, 0.5)}</g>` +
        c.trees(26, 720, 380, mix('#24483a', c.mood.sky[2], 0.25)) +
        `<g filter="${mist}">${ellipse(600, 730, 1000, 50, c.mood.light, 0.35)}</g>` +
        polygon([640, 900, 960, 900, 835, 690, 795, 690], mix('#8a7a62', c.mood.sky[1], 0.2)) +
        c.trees(6, 930, 620, '#122c22')
      )
    },
  },
  beach: {
    moods: ['day', 'golden', 'overcast'],
    // The white surf and the sand use the same curve, with the sand 22 lower. Only that strip of
    // white stays visible, so both paths must be changed together.
    draw: (c) => {
      const sand = mix('#d9bf94', c.mood.sky[1], 0.15)
      return (
        c.sky() +
        c.glow(1040, 280, 330) +
        c.clouds(4) +
        c.hills(440, 34, 0.7) +
        c.water(450, 1040) +
        path('M0 720Q420 640 860 690T1600 640V900H0Z', '#ffffff', 0.75) +
        path('M0 742Q420 662 860 712T1600 662V900H0Z', c.linear([mix(sand, '#5d5240', 0.3), sand])) +
        umbrella(c, 640, 770, '#d6453d') +
        umbrella(c, 940, 740, '#e9b23c') +
        gulls(c, 6)
      )
    },
  },
  sunset: {
    moods: ['dusk', 'golden'],
    // The second person sits in a nested group, so both transforms apply: the offset of 62 becomes
    // 62 * 1.2 = 74.4, and the feet land at about x 844.
    draw: (c) =>
      c.sky() +
      c.glow(800, 500, 520) +
      circle(800, 490, 64, mix(c.mood.light, '#ffffff', 0.5)) +
      c.clouds(8, 140, 400, mix(c.mood.sky[2], c.mood.sky[1], 0.3)) +
      c.hills(520, 40, 0.45) +
      c.water(545, 800) +
      group(bench + person('#141726') + group(person('#141726'), 62, 6, 0.94), 770, 742, 1.2) +
      path('M0 800Q500 740 900 775T1600 760V900H0Z', '#12141f'),
  },
  orca: {
    moods: ['overcast', 'day', 'dawn'],
    // The foam ellipses follow the fin and whale to hide their straight lower edges. The whale
    // ends near 640 + 62 * 1.25 = 717.5, and its foam covers 674 to 726.
    draw: (c) =>
      c.sky() +
      c.clouds(5) +
      c.hills(400, 50, 0.75) +
      c.hills(440, 30, 0.45) +
      c.water(470, 700) +
      group(fin, 1120, 590, 0.45) +
      group(whale, 760, 640, 1.25) +
      ellipse(790, 700, 360, 26, '#ffffff', 0.45) +
      ellipse(1122, 596, 80, 8, '#ffffff', 0.4) +
      gulls(c, 5),
  },
  lighthouse: {
    moods: ['dusk', 'night', 'overcast', 'dawn'],
    draw: (c) => {
      const tower = c.linear(['#b9b2ab', '#ffffff', '#a9a7ab'], 'right')
      // Adds two alpha digits to the mood's light colour, which therefore has to be a six-digit
      // hex value. The beam fades from 80 percent to fully clear.
      const beam = c.linear([`${c.mood.light}cc`, `${c.mood.light}00`], 'right')
      // The beam appears only in dark moods and is painted before the tower, so the lamp room
      // covers its starting point. The red bands follow the tower's taper: it widens by 24 per
      // side over 320, so at y 380 its left edge is 752 - 6 = 746, where the band begins.
      // Reshaping the tower means recalculating the bands.
      return (
        c.sky() +
        c.clouds(6, 80, 380) +
        c.water(600, 980) +
        (c.mood.dark ? polygon([800, 250, 1600, 90, 1600, 430], beam, 0.7) : '') +
        path(
          'M380 760Q560 610 800 600T1180 690Q1260 740 1330 790L1300 900H300Z',
          c.linear(['#55514d', '#22232a']),
        ) +
        polygon([752, 300, 848, 300, 872, 620, 728, 620], tower) +
        polygon([746, 380, 854, 380, 860, 455, 740, 455], '#c0392f') +
        polygon([735, 530, 865, 530, 870, 600, 730, 600], '#c0392f') +
        rect(742, 288, 116, 14, '#2a2d35') +
        rect(768, 222, 64, 68, c.mood.light) +
        rect(796, 222, 8, 68, '#2a2d35') +
        path('M756 224Q800 160 844 224Z', '#a3302a') +
        c.glow(800, 255, 170) +
        polygon([900, 560, 1000, 560, 1000, 640, 900, 640], '#e7e2da') +
        polygon([885, 565, 950, 515, 1015, 565], '#7d2f2b')
      )
    },
  },
  storm: {
    moods: ['overcast', 'dusk'],
    draw: (c) => {
      const dark = c.blur(22)
      const spray = c.blur(7)
      // Four waves from far to near, each with larger swells and foam than the one before. They
      // stay an array so that the pier can be painted between the second and third.
      const swell = [560, 630, 710, 800].map((y, nth) => {
        const foam = Array.from({ length: 13 }, () =>
          ellipse(
            c.luck.between(0, WIDTH),
            y - c.luck.between(-26, 34),
            30 + nth * 22,
            4 + nth * 2.5,
            '#ffffff',
            0.5,
          ),
        )
        return (
          c.hills(y, 36 + nth * 9, 0, mix('#7d95a2', '#1f3442', nth / 3)) +
          `<g filter="${spray}">${foam.join('')}</g>`
        )
      })
      // Spray thrown up against the pier. Raising a random value between 0 and 1 to the power 1.5
      // gathers the drops near the bottom: 0.5 lifts a drop by about 81 instead of 115.
      const breaker =
        `<g filter="${spray}">` +
        Array.from({ length: 34 }, () =>
          circle(
            860 + (c.luck.next() - 0.5) * 330,
            640 - c.luck.next() ** 1.5 * 230,
            c.luck.between(8, 34),
            '#ffffff',
            0.7,
          ),
        ).join('') +
        '</g>'
      // The two far waves and the spray go behind the pier and its light, the two near waves in
      // front, which hides the pier's foot. Rain comes last to fall over everything.
      return (
        rect(0, 0, WIDTH, HEIGHT, c.linear(['#2b3542', '#5c6b78', '#a4adb1'])) +
        `<g filter="${dark}">${Array.from({ length: 16 }, () => ellipse(c.luck.between(0, 1600), c.luck.between(0, 260), 260, 70, c.luck.pick(['#232c38', '#3d4956', '#566370']), 0.8)).join('')}</g>` +
        line('M980 120L930 260L975 262L900 430', '#fff6d0', 7) +
        c.glow(940, 260, 260, '#fff3c4', 0.5) +
        swell.slice(0, 2).join('') +
        breaker +
        polygon([560, 690, 590, 640, 1130, 640, 1170, 690], '#2a2c31') +
        rect(1060, 500, 26, 142, '#d9dde0') +
        rect(1060, 540, 26, 26, '#c0392f') +
        circle(1073, 492, 14, '#ffe9a8') +
        c.glow(1073, 492, 110, '#ffe9a8', 0.8) +
        swell.slice(2).join('') +
        rainLines(c, 90)
      )
    },
  },
  rain: {
    moods: ['overcast', 'dusk'],
    draw: (c) => {
      const soft = c.blur(16)
      // Kept in a list because each lamp is drawn twice, as a light and as its reflection. Fresh
      // random values for the second pass would no longer match.
      const lamps = Array.from({ length: 34 }, () => ({
        x: c.luck.between(0, 1600),
        y: c.luck.between(260, 600),
        size: c.luck.between(14, 40),
        color: c.luck.pick(['#ffcf7a', '#ff6b5e', '#9fd3ff', '#fff2cf']),
      }))
      // Reflections mirror each lamp around y 605, just below the road's edge at 600: a lamp at
      // 500 is reflected at 1210 - 500 = 710. They must follow the road, or it would cover them.
      return (
        rect(0, 0, WIDTH, HEIGHT, c.linear(['#2c3a4a', '#4d6072', '#232b36'])) +
        c.skyline(600, 420, 0.35) +
        `<g filter="${soft}">${lamps.map(({ x, y, size, color }) => circle(x, y, size, color, 0.6)).join('')}</g>` +
        rect(0, 600, WIDTH, 300, c.linear(['#3b4856', '#171c25'])) +
        `<g filter="${soft}">${lamps.map(({ x, y, size, color }) => ellipse(x, 1210 - y, size * 0.8, size * 2.4, color, 0.35)).join('')}</g>` +
        group(umbrellaWalker('#c8372f'), 790, 770, 1.7) +
        rainLines(c, 150)
      )
    },
  },
  farm: {
    moods: ['golden', 'day', 'dawn'],
    draw: (c) => {
      // Crop rows fan out towards the viewer. The offset runs from -480 to 480 and is scaled by
      // 0.5 at the horizon but 3.4 at the bottom, so rows 30 apart at the top end up 204 apart.
      // The gaps show the field painted beneath.
      const rows = Array.from({ length: 17 }, (_, nth) => {
        const at = (nth - 8) * 60
        return polygon(
          [800 + at * 0.5, 560, 800 + at * 0.5 + 12, 560, 800 + at * 3.4 + 95, 900, 800 + at * 3.4, 900],
          nth % 2 ? '#6f8f3c' : '#8fae4b',
        )
      })
      return (
        c.sky() +
        c.glow(1050, 330, 360) +
        c.clouds(5) +
        c.hills(520, 40, 0.6) +
        rect(0, 558, WIDTH, 342, '#5d7a34') +
        rows.join('') +
        c.trees(18, 566, 80) +
        group(barn, 690, 560, 1.15)
      )
    },
  },
  wind: {
    moods: ['day', 'dawn', 'golden'],
    // Larger turbines stand lower to look nearer: size 0.55 has its foot at 673, size 1.15 at 709.
    // The largest is last so that it covers the others. With three equal blades a turn repeats
    // after 120 degrees, so 0 to 110 gives nearly every position.
    draw: (c) =>
      c.sky() +
      c.glow(500, 330, 380) +
      c.clouds(5) +
      c.water(600, 500) +
      [
        [420, 0.55],
        [640, 0.75],
        [1200, 0.6],
        [900, 1.15],
      ]
        .map(([x, size]) => group(turbine(c.luck.between(0, 110)), x!, 640 + size! * 60, size!))
        .join(''),
  },
  space: {
    moods: ['night'],
    draw: (c) => {
      const stars = Array.from({ length: 260 }, () =>
        circle(
          c.luck.between(0, 1600),
          c.luck.between(0, 900),
          c.luck.next() * 2 + 0.3,
          '#ffffff',
          c.luck.next(),
        ),
      )
      const cloud = c.blur(60)
      // The planet is painted after the stars and hides those behind it. Its top edge lies at 960
      // - 560 = 400. The pale arc has the same radius and nearly the same centre, so it has to
      // move with the planet.
      return (
        rect(0, 0, WIDTH, HEIGHT, c.linear(['#03040c', '#0a1230', '#141033'])) +
        `<g filter="${cloud}">${ellipse(420, 300, 420, 110, '#6b3fa0', 0.5)}${ellipse(1100, 500, 520, 130, '#1c6ea4', 0.45)}</g>` +
        stars.join('') +
        circle(800, 960, 560, c.radial(['#3f8fd0', '#2b6aa8', '#0b2344'])) +
        ellipse(700, 640, 200, 26, '#ffffff', 0.4) +
        ellipse(960, 720, 240, 30, '#ffffff', 0.32) +
        line('M262 800A560 560 0 0 1 1338 800', '#9fd6ff', 8, 0.6) +
        group(satellite, 830, 290, 1.3)
      )
    },
  },
} satisfies Record<string, SceneArt>

/**
 * The point (x, y) is the foot of the pole. The canopy follows the pole and covers its top end,
 * and the white panel peaks slightly higher than the coloured part so no colour shows above it.
 */
const umbrella = (c: Canvas, x: number, y: number, color: string) =>
  line(`M${x} ${y}V${y - 120}`, '#f3ead9', 7) +
  path(`M${x - 95} ${y - 105}Q${x} ${y - 210} ${x + 95} ${y - 105}Z`, color) +
  path(`M${x - 32} ${y - 105}Q${x} ${y - 215} ${x + 32} ${y - 105}Z`, '#ffffff', 0.75) +
  ellipse(x + 30, y + 2, 90, 9, '#000000', 0.16) +
  rect(x + 20, y - 16, 84, 12, mix(color, '#ffffff', 0.5), 1, 5)

/**
 * Each streak falls by its length and leans left by 0.22 of it, so 50 down means 11 to the left.
 * Starting as high as -40 lets some streaks cross the top edge.
 */
export const rainLines = (c: Canvas, count: number) =>
  Array.from({ length: count }, () => {
    const x = c.luck.between(0, WIDTH)
    const y = c.luck.between(-40, HEIGHT)
    const long = c.luck.between(26, 70)
    return line(`M${x} ${y}l${-long * 0.22} ${long}`, '#dfe9f2', 2, 0.28)
  }).join('')

/** Standing person, about 100 high. The feet are at the origin. */
export const person = (color: string, head = color) =>
  circle(0, -88, 12, head) + path('M-17 -44Q-20 -74 0 -74T17 -44L12 -38V0H2V-34H-2V0H-12V-38Z', color)

const umbrellaWalker = (color: string) =>
  person('#151a24') +
  path('M-46 -88Q0 -156 46 -88Q0 -102 -46 -88Z', color) +
  line('M0 -118V-60', '#101319', 3)

/**
 * The legs end at y 0, the same ground line as person, so both can share one group. The seat runs
 * from -46 to 104 to leave room for a second figure at 62.
 */
const bench =
  rect(-46, -34, 150, 8, '#1a1d2a') + rect(-38, -34, 6, 34, '#1a1d2a') + rect(90, -34, 6, 34, '#1a1d2a')

const fin = path('M-40 0Q-10 -150 18 -160Q22 -70 60 0Z', '#11161d')

const whale =
  path(
    'M-260 60Q-210 -70 -40 -82Q-20 -96 -14 -190Q-12 -214 2 -204Q34 -150 52 -76Q190 -50 250 62Z',
    '#11161d',
  ) +
  path('M-232 40Q-190 -8 -120 0Q-150 38 -190 62H-250Z', '#f4f6f7') +
  ellipse(-150, -26, 34, 14, '#f4f6f7') +
  path('M60 -66Q120 -62 150 -30Q100 -38 52 -46Z', '#8a949e', 0.8)

/**
 * The origin is the lower left corner of the wall, not the middle. The roof is a band whose outer
 * edge runs left to right and whose inner edge comes back along the wall.
 */
const barn =
  polygon([0, 0, 0, -120, 40, -190, 110, -226, 180, -190, 220, -120, 220, 0], '#a4342c') +
  polygon(
    [
      -14, -116, 34, -200, 110, -242, 186, -200, 234, -116, 218, -116, 176, -186, 110, -222, 44, -186, 2,
      -116,
    ],
    '#3b3a3f',
  ) +
  rect(74, -92, 72, 92, '#f1e8dc') +
  line('M76 -90L144 -2M144 -90L76 -2', '#a4342c', 7) +
  rect(92, -170, 36, 36, '#f1e8dc') +
  rect(250, -200, 62, 200, '#c9ccd1') +
  path('M250 -200Q281 -246 312 -200Z', '#9aa0a8')

/**
 * Blades are drawn pointing up from the origin. SVG applies the rotation first and then the move
 * to the hub at -330; in the reverse order they would swing around the tower's foot. The hub is
 * last and covers their roots.
 */
const turbine = (turn: number) =>
  polygon([-5, 0, 5, 0, 3, -330, -3, -330], '#eef1f4') +
  [0, 120, 240]
    .map(
      (angle) =>
        `<g transform="translate(0 -330) rotate(${angle + turn})">${path('M-3 0L-7 -40L0 -190L5 -40L3 0Z', '#ffffff')}</g>`,
    )
    .join('') +
  circle(0, -330, 8, '#d5dae0')

/**
 * Centred on its origin, unlike the standing objects. The strut from -50 to 50 bridges the gaps of
 * 20 between the body and both panels.
 */
const satellite =
  rect(-30, -26, 60, 52, '#d9c27a', 1, 4) +
  rect(-170, -20, 120, 40, '#2a4f9a') +
  rect(50, -20, 120, 40, '#2a4f9a') +
  line('M-50 0H50M-130 -20V20M-90 -20V20M90 -20V20M130 -20V20', '#cfd8e6', 3) +
  circle(0, -44, 16, '#eceff4')
