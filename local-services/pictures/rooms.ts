/*
 * Composes interiors and close-ups from SVG shapes, back to front: walls first, then furniture,
 * then people or hands. The helpers at the end return markup, and the scenes place it by
 * coordinates or by wrapping it in a group. They are constants declared after the table that uses
 * them, which works because the draw functions run later. Books, phone and trading draw on
 * `c.luck` directly, so the order of those calls decides what a file name looks like.
 */
import { HEIGHT, WIDTH, type Canvas } from './canvas'
import { person, type SceneArt } from './land'
import { circle, group, line, path, polygon, rect } from './shapes'
import { skins } from './skins'

export const roomScenes = {
  classroom: {
    moods: ['day'],
    // The clock on the board is an arc from (980, 204) to (979, 204). The difference of 1 is
    // needed, since an arc with equal ends disappears. The pupils follow the teacher, so that they
    // sit in front.
    draw: (c) =>
      rect(0, 0, WIDTH, HEIGHT, c.linear(['#efe6d3', '#dccfb4'])) +
      rect(0, 640, WIDTH, 260, c.linear(['#b98f5f', '#8a6540'])) +
      schoolWindow(c, 120) +
      schoolWindow(c, 1250) +
      rect(470, 120, 660, 340, '#8a6a45', 1, 6) +
      rect(486, 136, 628, 308, '#2c5a49') +
      line('M540 210H760M540 262H840M540 314H700', '#eaf2ea', 7, 0.75) +
      circle(980, 270, 66, 'none') +
      line('M980 204A66 66 0 1 1 979 204M980 270L1026 222', '#eaf2ea', 6, 0.8) +
      group(person('#3a5a86', skins[1]), 400, 640, 3.1) +
      [330, 610, 890, 1170].map((x, nth) => pupil(c, x + 60, 860, nth)).join(''),
  },
  hospital: {
    moods: ['day'],
    draw: (c) => {
      const soft = c.blur(10)
      // The room is blurred as one group and the doctors stay sharp, which suggests depth. The hem
      // of the second coat is at y 930, past the 900 where the room ends, so that this person
      // seems nearer.
      return (
        rect(0, 0, WIDTH, HEIGHT, c.linear(['#dcebf0', '#a8c6d2'])) +
        `<g filter="${soft}">${rect(80, 120, 330, 420, '#ffffff', 0.9)}${rect(1230, 160, 300, 380, '#f7fcff', 0.9)}${rect(0, 650, WIDTH, 250, '#8fb0bd')}</g>` +
        rect(620, 100, 250, 170, '#16242f', 1, 12) +
        line('M640 190H700L716 150L738 232L756 170L768 190H850', '#5df0a4', 6) +
        group(doctor(skins[2]!, '#ffffff', '#3f8f8a'), 640, 900, 5.4) +
        group(doctor(skins[0]!, '#3f8f8a', '#2f6f6b'), 980, 930, 5)
      )
    },
  },
  books: {
    moods: ['golden', 'day'],
    draw: (c) => {
      const spines = ['#a4342c', '#22577a', '#d9a441', '#5c7f52', '#e7dfce', '#5b3b5f', '#c96f3b', '#2b3446']
      // Fills one shelf from left to right; `y` is the upper edge of the board on which the books
      // stand. The last book may run over the right edge. Each width is at least 22, so the loop
      // ends and the label, 11 narrower than the book, keeps a positive width.
      const shelf = (y: number) => {
        let x = 0
        let books = ''
        while (x < WIDTH) {
          const wide = c.luck.between(22, 54)
          const tall = c.luck.between(140, 200)
          // The book is drawn 3 narrower than the step to the next one, which leaves a dark gap
          // between spines.
          books +=
            rect(x, y - tall, wide - 3, tall, c.luck.pick(spines)) +
            rect(x + 4, y - tall + 24, wide - 11, 6, '#f5ecd2', 0.7)
          x += wide
        }
        return books + rect(0, y, WIDTH, 22, '#6e4a2c')
      }
      // Shelves are 232 apart. The tallest book takes 200 and the board 22, so 10 remain free;
      // taller books would reach into the board above.
      return (
        rect(0, 0, WIDTH, HEIGHT, '#3a2619') +
        shelf(230) +
        shelf(462) +
        shelf(694) +
        c.glow(800, 300, 720, '#ffd28a', 0.45) +
        rect(0, 730, WIDTH, 170, c.linear(['#8a5d38', '#4c3019'])) +
        path(
          'M800 800Q660 730 500 770V850Q660 814 800 870Q940 814 1100 850V770Q940 730 800 800Z',
          '#fdf8ec',
        ) +
        line(
          'M800 800V870M560 790Q680 770 770 806M560 812Q680 792 770 828M1040 790Q920 770 830 806M1040 812Q920 792 830 828',
          '#a39b89',
          4,
        )
      )
    },
  },
  lab: {
    moods: ['day'],
    // The test tubes hold more from left to right, but the liquid ends at the same height: its top
    // at 600 - nth * 20 plus its height of 86 + nth * 20 is 686 in all three.
    draw: (c) =>
      rect(0, 0, WIDTH, HEIGHT, c.linear(['#12303f', '#1d5568', '#0e2430'])) +
      c.glow(800, 420, 620, '#7be0ff', 0.45) +
      rect(0, 700, WIDTH, 200, c.linear(['#c9d7de', '#7f949f'])) +
      flask(560, 700, 1.2, '#58d6a3') +
      flask(1040, 700, 0.9, '#f3a73c') +
      [640, 690, 740]
        .map(
          (x, nth) =>
            rect(x + 50, 520, 34, 170, '#ffffff', 0.35, 16) +
            rect(
              x + 52,
              600 - nth * 20,
              30,
              86 + nth * 20,
              ['#ff6f61', '#7bc7ff', '#c39bff'][nth]!,
              0.85,
              14,
            ),
        )
        .join('') +
      rect(676, 590, 190, 16, '#3c4c56') +
      line('M1190 690H1360M1276 690V520M1276 540L1216 400', '#e9eef1', 22) +
      rect(1180, 330, 60, 130, '#f7fafb', 1, 12) +
      group(doctor(skins[3]!, '#ffffff', '#6a7f8c'), 300, 960, 5),
  },
  phone: {
    moods: ['dusk', 'day'],
    draw: (c) => {
      const soft = c.blur(26)
      const lights = Array.from({ length: 22 }, () =>
        circle(
          c.luck.between(0, 1600),
          c.luck.between(0, 700),
          c.luck.between(26, 80),
          c.luck.pick([c.mood.light, c.mood.sky[1], '#7fb4ff']),
          0.45,
        ),
      )
      // The palm is painted before the phone and the fingers after it, so that the hand seems to
      // hold it. The rotated group opens in the first template string and closes in the third, so
      // these three lines must stay together and in order.
      return (
        rect(0, 0, WIDTH, HEIGHT, c.linear([c.mood.sky[0], c.mood.sky[1]])) +
        `<g filter="${soft}">${lights.join('')}</g>` +
        path('M560 900Q520 640 620 520L700 470V900Z', skins[3]!) +
        `<g transform="rotate(-7 800 480)">${rect(620, 130, 370, 720, '#0f131b', 1, 52)}${rect(638, 150, 334, 680, c.linear(['#f7fafd', '#dfe8f1']), 1, 38)}` +
        `${rect(664, 210, 282, 160, c.linear(['#2b6cb0', '#7fb4ff']), 1, 14)}${[396, 430].map((y) => rect(664, y, 250, 16, '#36475c', 1, 8)).join('')}` +
        `${[490, 590, 690].map((y) => rect(664, y, 80, 76, '#9fb4c9', 1, 10) + rect(760, y + 10, 180, 13, '#5f7186', 1, 6) + rect(760, y + 38, 130, 13, '#b3c0cf', 1, 6)).join('')}</g>` +
        [520, 600, 680]
          .map((y) =>
            path(`M1040 ${y}Q960 ${y - 16} 930 ${y + 8}T1030 ${y + 56}L1180 ${y + 90}V${y}Z`, skins[3]!),
          )
          .join('') +
        path('M1020 540Q1200 560 1240 900H930Q1030 800 1020 540Z', skins[3]!)
      )
    },
  },
  trading: {
    moods: ['night'],
    draw: (c) => {
      // Height of the price on the canvas, carried from one bar to the next. Smaller numbers are
      // higher up, so a falling `value` is a rising price.
      let value = 560
      const bars = Array.from({ length: 30 }, (_, nth) => {
        // The range leans towards positive numbers, so the chart tends to climb. A draw of 20
        // takes 560 to 540: the bar is green, covers 540 to 560, and its thin line runs from 514
        // to 586.
        const next = value - c.luck.between(-34, 50)
        const up = next < value
        const x = 90 + nth * 48
        // A bar is at least 8 tall, so that a tiny change remains visible. No change at all counts
        // as a fall and is red.
        const bar =
          line(
            `M${x + 12} ${Math.min(value, next) - 26}V${Math.max(value, next) + 26}`,
            up ? '#3ddc97' : '#ff5f5f',
            4,
          ) +
          rect(x, Math.min(value, next), 24, Math.max(8, Math.abs(next - value)), up ? '#3ddc97' : '#ff5f5f')
        // Limits the start of the next bar to 190 to 720, which keeps the chart in the picture.
        // This bar has already been drawn with the unlimited `next`, so it can reach up to 50
        // above or 34 below that range.
        value = Math.min(720, Math.max(190, next))
        return bar
      })
      return (
        rect(0, 0, WIDTH, HEIGHT, c.linear(['#07101f', '#0e2038'])) +
        Array.from({ length: 9 }, (_, nth) => rect(0, nth * 100 + 40, WIDTH, 2, '#36557d', 0.4)).join('') +
        c.glow(900, 400, 620, '#2f7fd0', 0.35) +
        bars.join('') +
        group(person('#04070e'), 560, 980, 4.2) +
        group(person('#04070e'), 980, 1000, 4.4)
      )
    },
  },
} satisfies Record<string, SceneArt>

/**
 * The two bars come after the sky and the bushes, which would otherwise hide them.
 */
const schoolWindow = (c: Canvas, x: number) =>
  rect(x, 130, 230, 320, '#ffffff') +
  rect(x + 12, 142, 206, 296, c.linear(['#9fd0ee', '#e6f5fb'])) +
  circle(x + 70, 400, 60, '#6da35f') +
  circle(x + 150, 410, 70, '#5b9350') +
  rect(x + 110, 142, 9, 296, '#ffffff') +
  rect(x + 12, 284, 206, 9, '#ffffff')

/**
 * Draws a pupil from behind: the head is a plain disc of hair and the neck is the only skin. `nth`
 * selects the looks instead of `luck`, so the class is the same in all pictures. Odd numbers get a
 * bun, even ones long hair. The desk comes last, because it covers the body.
 */
const pupil = (c: Canvas, x: number, y: number, nth: number) => {
  const hair = ['#2b1d16', '#6b4526', '#1c1a1f', '#b98546'][nth % 4]!
  return (
    path(
      `M${x - 86} ${y + 60}Q${x - 80} ${y - 70} ${x} ${y - 78}T${x + 86} ${y + 60}Z`,
      ['#d7573f', '#3f7fb0', '#e6b13f', '#5f9a6a'][nth % 4]!,
    ) +
    rect(x - 16, y - 100, 32, 34, skins[nth % skins.length]!) +
    circle(x, y - 132, 50, hair) +
    (nth % 2
      ? circle(x + 44, y - 176, 20, hair)
      : path(
          `M${x - 50} ${y - 130}Q${x - 60} ${y - 50} ${x - 34} ${y - 60}H${x + 34}Q${x + 60} ${y - 50} ${x + 50} ${y - 130}Z`,
          hair,
        )) +
    rect(x - 130, y + 20, 260, 20, c.linear(['#e6c794', '#b58d57']), 1, 6)
  )
}

/** Person in a coat, visible from the knees up. The lower edge is at the origin. */
const doctor = (skin: string, coat: string, shirt: string) =>
  circle(0, -90, 13, '#2a1f1c') +
  circle(0, -86, 11, skin) +
  rect(-4, -78, 8, 8, skin) +
  path('M-24 0V-52Q-22 -70 -6 -72H6Q22 -70 24 -52V0Z', coat) +
  polygon([-6, -72, 6, -72, 0, -54], shirt) +
  line('M-7 -70Q-9 -50 0 -48T8 -56M8 -56V-70', '#3a4650', 1.6) +
  circle(8, -52, 2.6, '#3a4650')

/**
 * The origin is the middle of the bottom, so `base` is the height of the table and `size` grows
 * the flask upwards. With base 700 and size 1.2, the rim is at 700 - 250 * 1.2 = 400.
 */
const flask = (x: number, base: number, size: number, liquid: string) =>
  group(
    path('M-20 -240V-150L-90 -20Q-96 0 -74 0H74Q96 0 90 -20L20 -150V-240Z', '#ffffff', 0.32) +
      path('M-58 -80L-90 -20Q-96 0 -74 0H74Q96 0 90 -20L58 -80Z', liquid, 0.9) +
      rect(-28, -250, 56, 14, '#ffffff', 0.7, 6) +
      circle(-20, -40, 9, '#ffffff', 0.5) +
      circle(24, -58, 6, '#ffffff', 0.5),
    x,
    base,
    size,
  )
