/*
 * Draws the town and traffic scenes as SVG text on a canvas that the caller supplies. An entry
 * pairs a list of moods with a draw function, which takes sky, light and colours from the canvas.
 * Its strings are joined from back to front, so moving a term changes what covers what. Vehicles,
 * people and houses are drawn around their own origin and then placed and scaled with group.
 */
import { HEIGHT, WIDTH, type Canvas } from './canvas'
import { person, type SceneArt } from './land'
import { circle, ellipse, group, line, mix, path, polygon, rect } from './shapes'
import { bus, car, ferryBoat, plane, trawler, truck } from './vehicles'

export const townScenes = {
  harbor: {
    moods: ['dawn', 'golden', 'day', 'dusk'],
    draw: (c) => {
      // Sorted by y, so that nearer and larger boats cover those behind.
      const boats = [
        [520, 620, 0.8, '#d8d3c6'],
        [1130, 640, 0.9, '#b8322b'],
        [800, 720, 1.35, '#22577a'],
      ] as const
      // The reflection goes under its boat and grows with it: at size 1.35 its half width is
      // 175.5. The posts come after the quay because they start above it, at 740, and stand in
      // front of it.
      return (
        c.sky() +
        c.glow(c.luck.between(600, 1000), 330, 380) +
        c.clouds(5) +
        c.hills(430, 45, 0.65) +
        c.skyline(500, 130, 0.4) +
        rect(0, 496, WIDTH, 14, '#4a3f38') +
        c.water(508) +
        boats
          .map(
            ([x, y, size, hull]) =>
              ellipse(x, y + 12, 130 * size, 12 * size, hull, 0.35) + group(trawler(hull), x, y, size),
          )
          .join('') +
        rect(0, 800, WIDTH, 100, c.linear(['#6b5642', '#33271e'])) +
        [140, 420, 1180, 1460]
          .map((x) => rect(x, 740, 34, 160, '#3a2c22', 1, 8) + ellipse(x + 17, 742, 17, 7, '#86705a'))
          .join('')
      )
    },
  },
  ferry: {
    moods: ['day', 'dawn', 'overcast', 'golden'],
    // The foam reaches 520 to either side and the bottom of the hull about 431, so white shows at
    // bow and stern.
    draw: (c) =>
      c.sky() +
      c.glow(1100, 260, 340) +
      c.clouds(5) +
      c.peaks(470, 250, 0.65) +
      c.hills(470, 26, 0.5) +
      c.water(500, 1060) +
      ellipse(800, 706, 520, 20, '#ffffff', 0.45) +
      group(ferryBoat(c), 800, 700, 1.1),
  },
  city: {
    moods: ['dusk', 'night', 'golden', 'day'],
    // The road marks use the square of nth to spread out towards the viewer. Their tops lie at
    // 650, 676, 754 and 884, and the last one ends at 962, past the lower edge.
    draw: (c) =>
      c.sky() +
      c.glow(800, 470, 560) +
      c.clouds(4) +
      c.skyline(610, 330, 0.5) +
      c.skyline(640, 470, 0.1) +
      rect(0, 630, WIDTH, 270, c.linear(['#39404e', '#171b24'])) +
      polygon([720, 630, 880, 630, 1260, 900, 340, 900], '#2a2f3a') +
      [0, 1, 2, 3]
        .map((nth) =>
          polygon(
            [
              797 - nth * 2,
              650 + nth * nth * 26,
              803 + nth * 2,
              650 + nth * nth * 26,
              806 + nth * 4,
              668 + nth * nth * 30 + nth * 8,
              794 - nth * 4,
              668 + nth * nth * 30 + nth * 8,
            ],
            '#f3e6b4',
          ),
        )
        .join('') +
      group(car('#b7352d'), 960, 800, 1.1) +
      group(car('#dfe3e8'), 640, 720, 0.7) +
      lamps(c, 640),
  },
  highway: {
    moods: ['golden', 'day', 'dusk', 'overcast'],
    draw: (c) => {
      // Share is the place across the road, from -1 to 1. Both ends are measured from the middle
      // at x 800, so lane(-1) runs from 766 at the horizon to 240 at the front, while the line
      // widens from 3 to 16.
      const lane = (share: number) =>
        polygon(
          [
            800 + share * 34,
            470,
            800 + share * 34 + 3,
            470,
            800 + share * 560 + 16,
            900,
            800 + share * 560,
            900,
          ],
          '#f5f1e4',
          0.9,
        )
      // The trees come before the road, which covers any that reach into it.
      return (
        c.sky() +
        c.glow(800, 430, 420) +
        c.clouds(5) +
        c.peaks(470, 210, 0.6) +
        c.hills(480, 46, 0.35) +
        rect(0, 478, WIDTH, 422, c.linear([mix(c.mood.land, c.mood.sky[2], 0.3), c.mood.land])) +
        c.trees(22, 510, 90) +
        polygon([740, 470, 860, 470, 1560, 900, 40, 900], c.linear(['#6b7078', '#2d3036'])) +
        lane(-1) +
        lane(0) +
        lane(1) +
        group(car('#c23b31', true), 960, 720, 1.25) +
        group(car('#e8ebef', true), 868, 560, 0.55) +
        group(truck, 650, 700, 1) +
        rect(1240, 330, 260, 110, '#1f7a4a', 1, 10) +
        rect(1262, 356, 170, 14, '#ffffff', 0.95, 4) +
        rect(1262, 386, 120, 14, '#ffffff', 0.95, 4) +
        polygon([1450, 352, 1474, 386, 1458, 386, 1458, 414, 1442, 414, 1442, 386, 1426, 386], '#ffffff') +
        rect(1268, 440, 10, 190, '#8c929a') +
        rect(1460, 440, 10, 230, '#8c929a')
      )
    },
  },
  bridge: {
    moods: ['dawn', 'dusk', 'golden', 'overcast'],
    draw: (c) => {
      const steel = mix('#8b3a32', c.mood.sky[1], 0.15)
      // Hangers between the main cable and the deck. Sag is 1 at the towers and 0 in the middle,
      // so the tops go from 280 down to 520; at x 620 it is 0.25 and the top is 460. The main
      // cable's curve below, with its control point at 800, 760, is the same parabola, so the two
      // must change together.
      const cables = Array.from({ length: 25 }, (_, nth) => {
        const x = 440 + nth * 30
        const sag = ((x - 800) / 360) ** 2
        return line(`M${x} ${520 - sag * 240}V560`, steel, 3, 0.8)
      })
      // The deck is painted after the hangers and hides their ends at 560, and the cars come last.
      // Each car takes its colour by position, so every x needs a colour in the other list.
      return (
        c.sky() +
        c.glow(800, 400, 480) +
        c.clouds(5) +
        c.hills(540, 70, 0.6) +
        c.water(610) +
        [440, 1160]
          .map(
            (x) =>
              rect(x - 18, 240, 14, 480, steel) +
              rect(x + 6, 240, 14, 480, mix(steel, '#000000', 0.25)) +
              [270, 370, 470].map((y) => rect(x - 18, y, 38, 12, steel)).join('') +
              rect(x - 40, 690, 80, 50, '#4b4f57'),
          )
          .join('') +
        line('M440 280Q800 760 1160 280', steel, 9) +
        line('M-60 560Q260 520 440 280M1160 280Q1340 520 1660 560', steel, 9) +
        cables.join('') +
        rect(0, 558, WIDTH, 20, mix(steel, '#000000', 0.2)) +
        rect(0, 578, WIDTH, 8, '#2d2f36') +
        [300, 620, 900, 1290]
          .map((x, nth) => group(car(['#e3e6ea', '#2f5d8a', '#c23b31', '#e2b23e'][nth]!), x, 560, 0.34))
          .join('')
      )
    },
  },
  bus: {
    moods: ['day', 'golden', 'overcast'],
    // The shadow is drawn here because bus, unlike car and truck, has none of its own.
    draw: (c) =>
      c.sky() +
      c.skyline(600, 420, 0.35) +
      c.trees(9, 640, 130, '#3d6b45') +
      rect(0, 640, WIDTH, 60, '#a9aeb3') +
      rect(0, 700, WIDTH, 200, c.linear(['#4a4f58', '#23262d'])) +
      rect(0, 800, WIDTH, 7, '#f0d36a', 0.8) +
      ellipse(800, 782, 400, 16, '#000000', 0.35) +
      group(bus, 800, 770, 1.2) +
      group(person('#233041', '#a9714f'), 330, 700, 1.25) +
      group(person('#8a3340', '#e0b48f'), 390, 704, 1.2),
  },
  houses: {
    moods: ['golden', 'day', 'dusk', 'overcast'],
    draw: (c) => {
      const colors = c.luck.shuffle(['#7fa3b5', '#d7c38d', '#b7665a', '#e6e0d4', '#7d9a77'])
      // The lawn is painted over the feet of the houses. Every second house stands 8 lower, and
      // this hides the uneven bottom edge.
      return (
        c.sky() +
        c.glow(1050, 300, 360) +
        c.clouds(5) +
        c.hills(560, 60, 0.5) +
        c.trees(14, 640, 210, '#3f6a48') +
        [240, 560, 880, 1200]
          .map((x, nth) => group(house(c, colors[nth]!), x, 690 + (nth % 2) * 8, 1.15))
          .join('') +
        rect(0, 690, WIDTH, 110, c.linear(['#6e9a55', '#4f7a3f'])) +
        [130, 470, 800, 1130, 1460]
          .map((x) => circle(x, 700, 42, '#3c6f42') + circle(x + 40, 708, 30, '#4c8350'))
          .join('') +
        rect(0, 790, WIDTH, 24, '#c7c4bd') +
        rect(0, 814, WIDTH, 86, '#454a52')
      )
    },
  },
  construction: {
    moods: ['day', 'golden', 'dawn'],
    draw: (c) => {
      // A storey is 74 high: a slab of 12 and columns of 62. The first stands on y 720, and the
      // columns of the sixth end at 276. The last column starts at 986 to end flush with the slab
      // at 1000.
      const floors = Array.from({ length: 6 }, (_, nth) => {
        const y = 720 - nth * 74
        return (
          rect(520, y - 12, 480, 12, '#9da3a8') +
          [520, 640, 760, 880, 986].map((x) => rect(x, y - 74, 14, 62, '#7e858c')).join('')
        )
      })
      // The crane follows the building so that its rope and load hang in front. The ground comes
      // later still and covers the foot of the mast, which reaches down to 760.
      return (
        c.sky() +
        c.glow(400, 300, 400) +
        c.clouds(5) +
        c.skyline(690, 190, 0.5) +
        floors.join('') +
        rect(520, 580, 240, 54, '#c98f4e', 0.9) +
        line('M1130 760V170', '#e0a02f', 16) +
        line(
          'M1130 170L620 196M1130 170L1340 196M1130 110L620 196M1130 110L1340 196M1130 110V170',
          '#e0a02f',
          8,
        ) +
        rect(1290, 196, 60, 50, '#5a6068') +
        line('M740 192V420', '#30343a', 4) +
        rect(690, 420, 100, 18, '#8a5a33') +
        rect(0, 720, WIDTH, 180, c.linear(['#a58a63', '#5f4c34'])) +
        group(worker, 640, 830, 1.9) +
        group(worker, 900, 850, 2.1) +
        [180, 300, 1240, 1360]
          .map(
            (x) =>
              polygon([x, 850, x + 26, 780, x + 38, 780, x + 64, 850], '#ee6b2a') +
              rect(x + 16, 806, 34, 12, '#ffffff'),
          )
          .join('')
      )
    },
  },
  factory: {
    moods: ['overcast', 'golden', 'dawn'],
    draw: (c) => {
      const smoke = c.blur(18)
      // Each puff lies 60 further right and 34 higher than the last and is larger, from 40 by 26
      // to 128 by 78. The chimneys are painted over the smoke, and the walls overlap the roof by 2
      // so that no gap shows.
      return (
        c.sky() +
        c.glow(500, 380, 420) +
        c.hills(600, 30, 0.6) +
        `<g filter="${smoke}">${[1010, 1130].map((x) => [0, 1, 2, 3, 4].map((nth) => ellipse(x + nth * 60, 250 - nth * 34, 40 + nth * 22, 26 + nth * 13, '#ffffff', 0.55)).join('')).join('')}</g>` +
        [1000, 1120]
          .map(
            (x) =>
              polygon(
                [x - 22, 700, x - 14, 270, x + 14, 270, x + 22, 700],
                c.linear(['#b36a57', '#6d3b32'], 'right'),
              ) + rect(x - 15, 300, 30, 24, '#e9e4dc'),
          )
          .join('') +
        [0, 1, 2, 3]
          .map((nth) =>
            polygon([400 + nth * 130, 500, 400 + nth * 130, 420, 530 + nth * 130, 500], '#6f7c88'),
          )
          .join('') +
        rect(400, 498, 560, 210, c.linear(['#8c98a3', '#59636d'])) +
        c.windows(430, 530, 500, 70, 18, 0.6) +
        rect(620, 610, 130, 98, '#39414a') +
        rect(0, 700, WIDTH, 200, c.linear(['#6d6f6c', '#33363a'])) +
        group(truck, 800, 840, 1.7)
      )
    },
  },
  airport: {
    moods: ['dawn', 'day', 'dusk'],
    // Runway marks grow towards the front: the first is 32 long, the fourth 44, from 838 to 882.
    draw: (c) =>
      c.sky() +
      c.glow(700, 480, 480) +
      c.clouds(7) +
      c.hills(600, 34, 0.6) +
      rect(0, 618, WIDTH, HEIGHT - 618, c.linear(['#7d8f6a', '#4c5a43'])) +
      polygon([730, 618, 870, 618, 1250, 900, 350, 900], '#4b4f57') +
      [0, 1, 2, 3]
        .map((nth) =>
          polygon(
            [796, 640 + nth * 66, 804, 640 + nth * 66, 810, 672 + nth * 70, 790, 672 + nth * 70],
            '#ffffff',
            0.85,
          ),
        )
        .join('') +
      group(plane, 800, 380, 1.5) +
      rect(1220, 470, 34, 150, '#c9cdd2') +
      polygon([1196, 470, 1278, 470, 1266, 424, 1208, 424], '#30506b'),
  },
} satisfies Record<string, SceneArt>

/**
 * The scenes above can use this constant, and house and worker, as long as no draw function runs
 * while the module is still loading. Only dark moods get a glow, painted before the lamp itself.
 */
const lamps = (c: Canvas, base: number) =>
  [260, 420, 1180, 1340]
    .map(
      (x) =>
        line(`M${x} ${base + 40}V${base - 110}q0 -22 26 -22`, '#1c212b', 7) +
        (c.mood.dark ? c.glow(x + 30, base - 126, 70) : '') +
        ellipse(x + 30, base - 128, 15, 7, c.mood.light),
    )
    .join('')

/**
 * The walls end 2 below the origin, which marks the ground. Dark moods light the square windows
 * and the round one.
 */
const house = (c: Canvas, color: string) =>
  rect(-120, -150, 240, 152, c.linear([mix(color, '#ffffff', 0.2), mix(color, '#000000', 0.15)])) +
  polygon([-142, -146, 0, -258, 142, -146], '#4b4a52') +
  polygon([0, -258, 142, -146, 118, -146, 0, -240], '#33333b') +
  rect(62, -252, 26, 60, '#8c4a3c') +
  rect(-22, -82, 46, 84, '#5b3323', 1, 3) +
  circle(14, -40, 3, '#f0d36a') +
  [-96, 46]
    .map(
      (x) =>
        rect(x, -110, 52, 52, '#ffffff') +
        rect(x + 5, -105, 42, 42, c.mood.dark ? '#ffd98a' : '#8fb4c9') +
        rect(x + 24, -105, 4, 42, '#ffffff') +
        rect(x + 5, -86, 42, 4, '#ffffff'),
    )
    .join('') +
  circle(0, -190, 17, '#ffffff') +
  circle(0, -190, 12, c.mood.dark ? '#ffd98a' : '#8fb4c9')

/**
 * Vest and helmet are laid over the figure that person draws, so their coordinates depend on its
 * shoulders and head.
 */
const worker =
  person('#2c3a52', '#c98f66') +
  path('M-17 -44Q-20 -74 0 -74T17 -44Z', '#f2902b') +
  rect(-17, -58, 34, 5, '#f6f0c4') +
  path('M-15 -90Q0 -114 15 -90Z', '#f7d13d') +
  rect(-18, -92, 36, 4, '#f7d13d')
