import { HEIGHT, WIDTH, circle, ellipse, group, line, mix, path, polygon, rect, type Canvas } from './canvas'
import { person, type SceneArt } from './land'
import { car } from './town'

const skins = ['#f0c8a4', '#c98f66', '#8d5b3f', '#e3b18a', '#6b4430']

/** Public buildings, and rooms where people work and learn. */
export const civicScenes = {
  courthouse: {
    moods: ['day', 'golden', 'overcast'],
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
  classroom: {
    moods: ['day'],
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
  police: {
    moods: ['night', 'dusk'],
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
      const flame = (x: number, size: number) =>
        path(
          `M${x} 620Q${x - 90 * size} ${560 - 60 * size} ${x - 20 * size} ${620 - 230 * size}Q${x + 6 * size} ${620 - 150 * size} ${x + 46 * size} ${620 - 190 * size}Q${x + 110 * size} 560 ${x + 20 * size} 620Z`,
          '#ff7a1f',
        ) +
        path(
          `M${x} 620Q${x - 44 * size} 580 ${x - 4 * size} ${620 - 130 * size}Q${x + 60 * size} 580 ${x + 12 * size} 620Z`,
          '#ffd34f',
        )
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
  books: {
    moods: ['golden', 'day'],
    draw: (c) => {
      const spines = ['#a4342c', '#22577a', '#d9a441', '#5c7f52', '#e7dfce', '#5b3b5f', '#c96f3b', '#2b3446']
      const shelf = (y: number) => {
        let x = 0
        let books = ''
        while (x < WIDTH) {
          const wide = c.luck.between(22, 54)
          const tall = c.luck.between(140, 200)
          books +=
            rect(x, y - tall, wide - 3, tall, c.luck.pick(spines)) +
            rect(x + 4, y - tall + 24, wide - 11, 6, '#f5ecd2', 0.7)
          x += wide
        }
        return books + rect(0, y, WIDTH, 22, '#6e4a2c')
      }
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
      let value = 560
      const bars = Array.from({ length: 30 }, (_, nth) => {
        const next = value - c.luck.between(-34, 50)
        const up = next < value
        const x = 90 + nth * 48
        const bar =
          line(
            `M${x + 12} ${Math.min(value, next) - 26}V${Math.max(value, next) + 26}`,
            up ? '#3ddc97' : '#ff5f5f',
            4,
          ) +
          rect(x, Math.min(value, next), 24, Math.max(8, Math.abs(next - value)), up ? '#3ddc97' : '#ff5f5f')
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

const temple = (c: Canvas, columns: number) => {
  const stone = c.linear(['#fbf8f0', '#cbc5b6'])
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

const schoolWindow = (c: Canvas, x: number) =>
  rect(x, 130, 230, 320, '#ffffff') +
  rect(x + 12, 142, 206, 296, c.linear(['#9fd0ee', '#e6f5fb'])) +
  circle(x + 70, 400, 60, '#6da35f') +
  circle(x + 150, 410, 70, '#5b9350') +
  rect(x + 110, 142, 9, 296, '#ffffff') +
  rect(x + 12, 284, 206, 9, '#ffffff')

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

/** Someone in a coat, from the knees up; feet at the origin. */
const doctor = (skin: string, coat: string, shirt: string) =>
  circle(0, -90, 13, '#2a1f1c') +
  circle(0, -86, 11, skin) +
  rect(-4, -78, 8, 8, skin) +
  path('M-24 0V-52Q-22 -70 -6 -72H6Q22 -70 24 -52V0Z', coat) +
  polygon([-6, -72, 6, -72, 0, -54], shirt) +
  line('M-7 -70Q-9 -50 0 -48T8 -56M8 -56V-70', '#3a4650', 1.6) +
  circle(8, -52, 2.6, '#3a4650')

const star = (x: number, y: number, size: number, color: string, opacity = 1) =>
  polygon(
    Array.from({ length: 10 }, (_, nth) => {
      const far = nth % 2 ? size * 0.42 : size
      const angle = (nth * Math.PI) / 5 - Math.PI / 2
      return [x + Math.cos(angle) * far, y + Math.sin(angle) * far]
    }).flat(),
    color,
    opacity,
  )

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

const firefighter =
  person('#3b3325', '#c98f66') +
  rect(-17, -56, 34, 5, '#f5e04a') +
  rect(-17, -20, 34, 4, '#f5e04a') +
  path('M-16 -88Q-14 -108 0 -108T16 -88L22 -84H-20Z', '#f2c230')
