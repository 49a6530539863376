/*
 * Builds pictures of public places and events as strings of SVG shapes. Each entry in the table
 * pairs a list of moods with a function that takes a canvas and joins shapes with +. SVG paints in
 * string order, so the terms run roughly from backdrop to foreground, and moving one changes what
 * covers what. Larger objects come from the helpers below the table; those drawn around their own
 * origin are placed and scaled by group. Gradients, filters and random offsets come from the
 * canvas.
 */
import { HEIGHT, WIDTH, type Canvas } from './canvas'
import { person, type SceneArt } from './land'
import { circle, ellipse, group, line, mix, path, polygon, rect } from './shapes'
import { skins } from './skins'
import { car } from './vehicles'

/**
 * The draw functions use constants declared further down. That works because nothing here calls
 * them while the module loads; an earlier call would throw. The satisfies check tests each entry
 * against SceneArt but keeps the exact scene names as keys.
 */
export const civicScenes = {
  courthouse: {
    moods: ['day', 'golden', 'overcast'],
    // The temple's steps end at 720 + 42 = 762. The pavement starts at 760 and is painted later,
    // so no gap shows under them.
    draw: (c) =>
      c.sky() +
      c.clouds(6) +
      c.trees(10, 690, 200, '#3f6a48') +
      group(temple(c, 6), 800, 720, 1) +
      rect(0, 760, WIDTH, 140, c.linear(['#b9b6ae', '#77746d'])) +
      group(person('#20283a', '#c98f66'), 700, 830, 1.5) +
      group(person('#5a2f3a', '#f0c8a4'), 770, 836, 1.45),
  },
  capitol: {
    moods: ['day', 'dusk', 'golden'],
    // The side wings must touch the temple. At scale 0.92 its back wall starts at 800 - 330 *
    // 0.92, about 496, while the left wing spans 130 to 510, so they overlap by 14.
    draw: (c) => {
      const stone = c.linear(['#fbfaf5', '#c9c6bd'])
      return (
        c.sky() +
        c.glow(800, 330, 480) +
        c.clouds(5) +
        rect(680, 380, 240, 130, stone) +
        Array.from({ length: 9 }, (_, nth) => rect(690 + nth * 26, 392, 9, 106, '#9a978f')).join('') +
        path('M690 380Q700 200 800 186Q900 200 910 380Z', stone) +
        line('M740 372Q746 240 790 196M860 372Q854 240 810 196M800 372V190', '#b3b0a6', 5) +
        rect(782, 140, 36, 50, stone) +
        path('M780 142Q800 108 820 142Z', '#c8b46a') +
        line('M800 118V84', '#6b6b6b', 4) +
        group(temple(c, 4), 800, 720, 0.92) +
        [320, 1280]
          .map(
            (x) =>
              rect(x - 190, 560, 380, 160, stone) +
              c.windows(x - 170, 580, 340, 120, 20, c.mood.dark ? 0.7 : 0.1),
          )
          .join('') +
        rect(0, 720, WIDTH, 180, c.linear(['#7fa562', '#4d7440'])) +
        polygon([730, 720, 870, 720, 1100, 900, 500, 900], '#d3cec2') +
        c.trees(8, 740, 110, '#386040')
      )
    },
  },
  police: {
    moods: ['night', 'dusk'],
    // The tape comes last and so crosses in front of the car. Its 17 stripes start at x 0 to 1600
    // and lean 16 to the left, so the last one still shows its lower corner from 1584.
    draw: (c) =>
      c.sky() +
      c.skyline(600, 330, 0.2) +
      rect(0, 590, WIDTH, 310, c.linear(['#272c3a', '#0d1018'])) +
      c.glow(690, 560, 430, '#3d7bff', 0.75) +
      c.glow(930, 560, 430, '#ff3b3b', 0.65) +
      group(
        car('#f1f3f6') +
          rect(-52, -48, 108, 30, '#14213c') +
          rect(-24, -94, 26, 12, '#4a86ff', 1, 3) +
          rect(6, -94, 26, 12, '#ff4848', 1, 3),
        800,
        780,
        2.7,
      ) +
      ellipse(700, 830, 260, 20, '#3d7bff', 0.25) +
      ellipse(940, 836, 240, 20, '#ff3b3b', 0.22) +
      rect(0, 690, WIDTH, 20, '#f5cf3b') +
      Array.from({ length: 17 }, (_, nth) =>
        polygon([nth * 100, 690, nth * 100 + 30, 690, nth * 100 + 14, 710, nth * 100 - 16, 710], '#14161c'),
      ).join(''),
  },
  fire: {
    moods: ['dusk', 'night'],
    draw: (c) => {
      const smoke = c.blur(30)
      // Both tongues stand on y 620 and grow upwards with size. At size 1 the orange tip is at 620
      // - 230 = 390 and the yellow one at 490, so the yellow core stays inside. Some curve handles
      // are fixed at 560 or 580, so the shape changes a little with size.
      const flame = (x: number, size: number) =>
        path(
          `M${x} 620Q${x - 90 * size} ${560 - 60 * size} ${x - 20 * size} ${620 - 230 * size}Q${x + 6 * size} ${620 - 150 * size} ${x + 46 * size} ${620 - 190 * size}Q${x + 110 * size} 560 ${x + 20 * size} 620Z`,
          '#ff7a1f',
        ) +
        path(
          `M${x} 620Q${x - 44 * size} 580 ${x - 4 * size} ${620 - 130 * size}Q${x + 60 * size} 580 ${x + 12 * size} 620Z`,
          '#ffd34f',
        )
      // Smoke drifts up and to the right while its puffs widen from 90 to 270. The ground starts
      // at 612 and is painted after the flames, hiding their flat feet at 620. The list of flame
      // sizes needs one number per x position, or the path would contain NaN.
      return (
        c.sky() +
        c.glow(860, 560, 620, '#ff7a2a', 0.9) +
        `<g filter="${smoke}">${Array.from({ length: 16 }, (_, nth) => ellipse(840 + nth * 34 + c.luck.between(-70, 70), 480 - nth * 30, 90 + nth * 12, 60 + nth * 7, c.luck.pick(['#3a3038', '#5d4a48', '#2a2530']), 0.7)).join('')}</g>` +
        c.hills(600, 50, 0.1, '#1d1a22') +
        [620, 740, 860, 980, 1090].map((x, nth) => flame(x, [0.7, 1, 1.25, 0.95, 0.6][nth]!)).join('') +
        rect(0, 612, WIDTH, 288, c.linear(['#3c2a26', '#120f14'])) +
        group(engine, 560, 800, 1.35) +
        group(firefighter, 900, 830, 2) +
        group(firefighter, 1000, 846, 2.1) +
        line('M930 770Q1060 640 1110 560', '#cfe8ff', 12, 0.7)
      )
    },
  },
  ballot: {
    moods: ['day'],
    // The paper is painted over the slot and ends at 486, while the slot runs from 482 to 498. The
    // dark strip left below makes the paper seem to enter the box.
    draw: (c) =>
      rect(0, 0, WIDTH, HEIGHT, c.linear(['#20416f', '#16294a'])) +
      c.glow(800, 330, 560, '#8fb8ff', 0.5) +
      [0, 1, 2, 3, 4].map((nth) => star(160 + nth * 320, 110, 30, '#ffffff', 0.25)).join('') +
      polygon([480, 520, 1120, 520, 1160, 860, 440, 860], c.linear(['#f3f5f8', '#c2cad6'])) +
      polygon([480, 520, 1120, 520, 1070, 460, 530, 460], '#dde3ec') +
      rect(640, 482, 320, 16, '#2a3548', 1, 6) +
      polygon([670, 200, 930, 170, 950, 486, 660, 486], '#ffffff') +
      [250, 310, 370]
        .map(
          (y, nth) =>
            rect(710, y, 30, 30, 'none') +
            line(`M710 ${y}h30v30h-30z`, '#2a3548', 5) +
            rect(760, y + 8, 130, 12, '#9aa6b8', 1, 5) +
            (nth === 1 ? line(`M714 ${y + 14}l10 12l22 -32`, '#c8372f', 8) : ''),
        )
        .join('') +
      star(800, 690, 70, '#c8372f') +
      path('M940 420Q1010 330 1130 330L1250 250V480Q1120 470 1030 470Q960 480 940 420Z', skins[1]!) +
      polygon([1190, 270, 1420, 130, 1500, 420, 1210, 490], '#2f4a74'),
  },
  market: {
    moods: ['day', 'golden'],
    draw: (c) => {
      const goods = [
        ['#d7382f', '#b82a25'],
        ['#f08a24', '#d87415'],
        ['#5f9e3f', '#3f7d2b'],
        ['#f2c230', '#dba91c'],
        ['#7a3f8a', '#5f2d6d'],
      ] as const
      // The front row moves each colour by (nth + 3) % 5 places, so red goes from first to fourth
      // and no colour keeps its place in both rows. Crates are painted after the sellers and hide
      // their feet.
      return (
        c.sky() +
        c.skyline(520, 200, 0.5) +
        rect(0, 500, WIDTH, 400, c.linear(['#c3b59d', '#8c7d66'])) +
        [210, 800, 1390]
          .map((x, at) => awning(x, 300 + (at === 1 ? 0 : 30), ['#2f7f6d', '#c23b31', '#2f5f9a'][at]!))
          .join('') +
        group(person('#35506b', skins[2]), 640, 660, 2.5) +
        group(person('#a4532f', skins[0]), 930, 664, 2.4) +
        goods.map(([light, dark], nth) => crate(c, 260 + nth * 222, 690, light, dark)).join('') +
        goods.map(([light, dark], nth) => crate(c, 140 + ((nth + 3) % 5) * 270, 820, light, dark)).join('')
      )
    },
  },
} satisfies Record<string, SceneArt>

/**
 * The origin is the middle of the floor line: the building rises into negative y, to -400 at the
 * roof tip, and the three steps go down to 42, each 20 wider per side.
 */
const temple = (c: Canvas, columns: number) => {
  const stone = c.linear(['#fbf8f0', '#cbc5b6'])
  // Spreads the left edges of the columns over 560, from -300 to 260, so with a width of 40 they
  // end evenly at 300. Six columns give a gap of 112. At least two are needed, because one would
  // divide by zero.
  const gap = 560 / (columns - 1)
  return (
    rect(-330, -250, 660, 250, '#8f8a7d') +
    polygon([-370, -270, 0, -400, 370, -270], stone) +
    polygon([-290, -284, 0, -384, 290, -284], '#bdb7a8') +
    rect(-350, -272, 700, 30, stone) +
    rect(-42, -140, 84, 140, '#4a3a2c') +
    Array.from(
      { length: columns },
      (_, nth) =>
        rect(-300 + nth * gap, -242, 40, 232, c.linear(['#ffffff', '#a8a294'], 'right')) +
        rect(-308 + nth * gap, -242, 56, 12, '#e9e4d8') +
        rect(-308 + nth * gap, -14, 56, 14, '#e9e4d8'),
    ).join('') +
    [0, 1, 2]
      .map((nth) =>
        rect(-360 - nth * 20, nth * 14, 720 + nth * 40, 14, mix('#e6e1d5', '#8f8a7d', nth * 0.25)),
      )
      .join('')
  )
}

/**
 * Ten corners alternate between the full radius and 0.42 of it, which makes five points.
 */
const star = (x: number, y: number, size: number, color: string, opacity = 1) =>
  polygon(
    Array.from({ length: 10 }, (_, nth) => {
      const far = nth % 2 ? size * 0.42 : size
      // Corners are 36 degrees apart. Taking off a quarter turn puts the first one at the top,
      // because y grows downwards: for size 70 at (800, 690) it lands on (800, 620).
      const angle = (nth * Math.PI) / 5 - Math.PI / 2
      return [x + Math.cos(angle) * far, y + Math.sin(angle) * far]
    }).flat(),
    color,
    opacity,
  )

/**
 * The posts always end at 640, so y must stay above that level. Stripes step by 125 at the top and
 * 145 at the bottom to fan out with the canopy; the last one ends at x + 289, just inside its edge
 * at x + 290.
 */
const awning = (x: number, y: number, color: string) =>
  line(`M${x - 250} ${y}V640M${x + 250} ${y}V640`, '#6b5a45', 12) +
  polygon([x - 250, y - 90, x + 250, y - 90, x + 290, y + 20, x - 290, y + 20], color) +
  [0, 1, 2, 3]
    .map((nth) =>
      polygon(
        [
          x - 190 + nth * 125,
          y - 90,
          x - 128 + nth * 125,
          y - 90,
          x - 146 + nth * 145,
          y + 20,
          x - 218 + nth * 145,
          y + 20,
        ],
        '#ffffff',
        0.9,
      ),
    )
    .join('')

/**
 * Fourteen goods lie in two rows of seven. As seven is odd, the upper row starts with the other
 * shade and the colours form a checkerboard. The box is painted afterwards and hides the lower
 * part of the goods.
 */
const crate = (c: Canvas, x: number, y: number, light: string, dark: string) =>
  Array.from({ length: 14 }, (_, nth) =>
    circle(
      x + 12 + (nth % 7) * 26,
      y - 4 - Math.floor(nth / 7) * 18 + c.luck.between(-3, 3),
      17,
      nth % 2 ? light : dark,
    ),
  ).join('') +
  rect(x - 10, y, 206, 66, '#a97c4b') +
  rect(x - 10, y + 20, 206, 5, '#7c5730') +
  rect(x - 10, y + 44, 206, 5, '#7c5730')

/**
 * Needs no canvas, so it is built once at load with flat colours. The wheels reach y 12, slightly
 * below the origin, inside the shadow.
 */
const engine =
  ellipse(0, 4, 250, 12, '#000000', 0.4) +
  path('M-240 -24V-140H110V-150Q112 -164 126 -164H200Q222 -160 236 -110V-24Z', '#c7281f') +
  rect(-240, -86, 476, 14, '#ffffff') +
  rect(130, -148, 74, 56, '#1c2733', 1, 6) +
  rect(-220, -128, 90, 34, '#8f1b15') +
  rect(-110, -128, 90, 34, '#8f1b15') +
  line(
    'M-230 -158H90M-230 -172H90M-200 -172V-158M-150 -172V-158M-100 -172V-158M-50 -172V-158M0 -172V-158M50 -172V-158',
    '#d7dbe0',
    5,
  ) +
  rect(130, -178, 60, 13, '#4a86ff', 1, 4) +
  [-150, 150].map((x) => circle(x, -20, 32, '#14161b') + circle(x, -20, 14, '#c3c9d0')).join('')

/**
 * The stripes and helmet are fitted to the proportions of person, whose head is centred at -88, so
 * a change there must be repeated here. This calls person during loading, so the land module must
 * be ready first.
 */
const firefighter =
  person('#3b3325', '#c98f66') +
  rect(-17, -56, 34, 5, '#f5e04a') +
  rect(-17, -20, 34, 4, '#f5e04a') +
  path('M-16 -88Q-14 -108 0 -108T16 -88L22 -84H-20Z', '#f2c230')
