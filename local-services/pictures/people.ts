/*
 * Draws people, animals, a stage, a cinema front and laid tables as strings of SVG shapes.
 * picture.ts seeds the random source with the file name, picks one of a scene's moods and calls
 * its draw function, so a name keeps its picture as long as the calls to `luck` keep their order.
 * Shapes joined later are painted over earlier ones, so the order of concatenation is the depth of
 * the scene. The two portrait scenes share one helper, as do the three table scenes, and differ in
 * what they pass to it.
 */
import { HEIGHT, WIDTH, type Canvas } from './canvas'
import { circle, ellipse, group, line, mix, path, polygon, rect } from './shapes'
import { skins } from './skins'
import { person, type SceneArt } from './land'

/**
 * Used unless the caller passes its own list, as `elder` does. Entries need the form #rrggbb,
 * because the eyebrows run the chosen colour through `mix`.
 */
const hairColors = ['#2a1d18', '#5b3a23', '#1a1a20', '#b5803f', '#8c3f26']

/** Portrait of a person in front of a blurred skyline. */
function portrait(c: Canvas, hairs: readonly string[] = hairColors) {
  // Skin, hair, top and the flags are drawn before the lights. A new call to `luck` in between
  // would change what follows it in existing portraits.
  const { luck } = c
  const skin = luck.pick(skins)
  // Serves for neck, ears and nose, and tints the right side of the face. For skin #f2cfae the red
  // channel goes from 242 to 242 - 184 * 0.28 = 190, and the result is #be9d83.
  const shade = mix(skin, '#3a1c14', 0.28)
  const hair = luck.pick(hairs)
  const top = luck.pick(['#2f5f8a', '#8a3340', '#3f6f57', '#d9a441', '#4a4f60', '#c9c4b8'])
  const long = luck.chance(0.5)
  const glasses = luck.chance(0.35)
  // Long hair rules out a beard. In that case `chance` isn't called at all, so the lights below
  // start one call earlier in the random sequence.
  const beard = !long && luck.chance(0.4)
  const lights = Array.from({ length: 16 }, () =>
    circle(
      luck.between(0, WIDTH),
      luck.between(60, 600),
      luck.between(22, 70),
      luck.pick([c.mood.light, c.mood.sky[2], '#ffffff']),
      0.4,
    ),
  )
  // Long hair has two parts: the back goes in before shoulders and face, which cover its middle,
  // and the front follows after the eyebrows. The beard precedes the mouth, so that the lips stay
  // visible, and the glasses come last.
  return (
    c.backdrop(
      `${c.sky()}${c.hills(560, 60, 0.4)}${c.skyline(640, 330, 0.3)}${rect(0, 640, WIDTH, 260, c.mood.land)}${lights.join('')}`,
    ) +
    (long ? path('M610 400Q590 190 800 180T990 400Q1010 600 960 690H640Q590 600 610 400Z', hair) : '') +
    path(
      'M430 900Q440 730 610 690L730 650H870L990 690Q1160 730 1170 900Z',
      c.linear([top, mix(top, '#000000', 0.35)]),
    ) +
    path('M728 590H872V670Q800 740 728 670Z', shade) +
    path(
      'M655 400Q655 230 800 230T945 400Q945 510 890 580Q840 634 800 634T710 580Q655 510 655 400Z',
      c.linear([skin, mix(skin, shade, 0.4)], 'right'),
    ) +
    ellipse(652, 440, 18, 34, shade) +
    ellipse(948, 440, 18, 34, shade) +
    (beard
      ? path(
          'M664 460Q690 500 730 500Q800 470 870 500Q910 500 936 460Q940 560 880 610Q800 670 720 610Q660 560 664 460Z',
          hair,
        )
      : '') +
    ellipse(742, 420, 13, 11, '#231914') +
    ellipse(858, 420, 13, 11, '#231914') +
    circle(746, 416, 3.5, '#ffffff') +
    circle(862, 416, 3.5, '#ffffff') +
    line('M712 384Q742 368 770 384M830 384Q858 368 888 384', mix(hair, '#000000', 0.2), 9) +
    line('M800 430Q786 478 802 484', shade, 7) +
    path('M748 530Q800 548 852 530Q836 578 800 578T748 530Z', '#8c3a34') +
    path('M760 534Q800 548 840 534L834 548H766Z', '#ffffff') +
    path(
      long
        ? 'M640 420Q640 190 800 190T960 420Q930 300 850 270Q760 330 660 340Z'
        : 'M648 400Q630 200 800 196T952 400Q930 320 880 300Q780 320 700 290Q670 320 648 400Z',
      hair,
    ) +
    (glasses
      ? line(
          'M690 420a52 44 0 1 0 104 0a52 44 0 1 0 -104 0M806 420a52 44 0 1 0 104 0a52 44 0 1 0 -104 0M690 414L652 404M910 414L948 404',
          '#1d222c',
          7,
        )
      : '')
  )
}

/**
 * `satisfies` checks the entries and types `c`, but keeps the exact keys. scenes.ts needs those
 * keys to show that no scene name is left out.
 */
export const peopleScenes = {
  portrait: { moods: ['day', 'golden', 'overcast', 'dusk'], draw: (c) => portrait(c) },
  elder: { moods: ['day', 'golden', 'overcast'], draw: (c) => portrait(c, ['#d9d5cf', '#f1efec']) },
  concert: {
    moods: ['night'],
    draw: (c) => {
      // Five colours for five beams; the first also tints the glow on the stage. They must have
      // six digits, because the beams append two more for opacity, from dd at the top to 00 at the
      // bottom.
      const colors = c.luck.shuffle(['#ff3d7f', '#3d9bff', '#ffb53d', '#8f5bff', '#3dffc0'])
      // A beam is 20 wide at the top and 300 wide at y 700, where its centre has moved 40% of the
      // way to x 800. The one at 180 ends around 180 + 620 * 0.4 = 428, so it spans 278 to 578.
      // The corners go round the outline; swapping the last two would cross the edges.
      const beams = [180, 480, 800, 1120, 1420].map((x, nth) =>
        polygon(
          [x - 10, 0, x + 10, 0, x + (800 - x) * 0.4 + 150, 700, x + (800 - x) * 0.4 - 150, 700],
          c.linear([`${colors[nth]}dd`, `${colors[nth]}00`]),
        ),
      )
      // Heads stand 64 apart, from 0 to 1600, and shift by up to 20 either way, so that the row
      // looks uneven without large gaps. Body and arms share one colour, which merges overlapping
      // figures into a single silhouette.
      const hands = Array.from({ length: 26 }, (_, nth) => {
        const x = nth * 64 + c.luck.between(-20, 20)
        const y = c.luck.between(760, 830)
        const raised = c.luck.chance(0.5)
          ? line(
              `M${x + 22} ${y + 60}L${x + 40} ${y - 70}M${x - 22} ${y + 60}L${x - 34} ${y - 50}`,
              '#07060f',
              15,
            )
          : ''
        return circle(x, y, 34, '#07060f') + rect(x - 46, y + 26, 92, 140, '#07060f', 1, 40) + raised
      })
      // Instruments are inside the group of their player, in the player's coordinates, so they
      // move and scale along. The microphone at (20, -80) lands at 800 + 20 * 3 = 860 and 692 - 80
      // * 3 = 452. The audience comes last, to stand in front of the stage.
      return (
        rect(0, 0, WIDTH, HEIGHT, c.linear(['#0a0718', '#2a1142', '#0b0716'])) +
        beams.join('') +
        c.glow(800, 560, 480, colors[0]!, 0.6) +
        rect(150, 690, 1300, 70, '#120d1f') +
        group(
          person('#0c0815') +
            line('M-24 -60L46 -34L70 -46', '#d98b3f', 10) +
            ellipse(4, -46, 24, 15, '#d98b3f'),
          560,
          692,
          2.6,
        ) +
        group(
          person('#0c0815') + line('M22 -78L22 0', '#9aa0ad', 3) + circle(20, -80, 5, '#d7dbe2'),
          800,
          692,
          3,
        ) +
        group(
          person('#0c0815') +
            ellipse(0, -24, 44, 24, '#c33a4a') +
            ellipse(52, -60, 26, 5, '#e3c15b') +
            ellipse(-50, -58, 26, 5, '#e3c15b'),
          1060,
          692,
          2.3,
        ) +
        hands.join('')
      )
    },
  },
  cinema: {
    moods: ['night', 'dusk'],
    draw: (c) => {
      // The 24 pairs run from x 438 to 438 + 23 * 31.5 = 1162.5, which leaves about 18 at both
      // ends of the red sign. Both rows lie on the red border around the white panel, so a change
      // to the sign's size must move them too.
      const bulbs = Array.from(
        { length: 24 },
        (_, nth) => circle(438 + nth * 31.5, 384, 8, '#fff1b8') + circle(438 + nth * 31.5, 588, 8, '#fff1b8'),
      )
      // The dark tiles on the panel stand for lettering. The rows have 13, 11 and 9 places and
      // start 46 further right each time, which keeps them roughly centred. Leaving out places 4
      // and 9 makes gaps like those between words.
      return (
        c.sky() +
        rect(300, 120, 1000, 780, c.linear(['#5d3140', '#2a1824'])) +
        [360, 470, 1090, 1200].map((x) => rect(x, 190, 56, 130, c.mood.light, 0.6, 26)).join('') +
        c.glow(800, 500, 620, '#ffb65c', 0.55) +
        rect(740, 60, 120, 320, '#b92f3f', 1, 14) +
        [110, 190, 270].map((y) => circle(800, y, 28, '#ffe39a')).join('') +
        rect(420, 370, 760, 232, '#b92f3f', 1, 8) +
        rect(452, 404, 696, 164, '#fdf7e6') +
        [430, 478, 526]
          .map((y, row) =>
            Array.from({ length: 13 - row * 2 }, (_, nth) =>
              nth % 5 === 4 ? '' : rect(490 + row * 46 + nth * 48, y, 34, 26, '#2a1d2b', 1, 3),
            ).join(''),
          )
          .join('') +
        bulbs.join('') +
        rect(560, 640, 480, 200, '#ffcf86', 0.85) +
        [560, 676, 792, 908, 1024].map((x) => rect(x, 640, 14, 200, '#3a2029')).join('') +
        rect(0, 836, WIDTH, 64, '#1c1a26') +
        [430, 490, 1110, 1172, 1236]
          .map((x, nth) => group(person('#120d18'), x, 862, 1.7 + (nth % 2) * 0.14))
          .join('')
      )
    },
  },
  food: { moods: ['golden'], draw: (c) => meal(c, c.luck.chance(0.5) ? soup : fishAndChips) },
  fish: { moods: ['golden'], draw: (c) => meal(c, fishAndChips) },
  soup: { moods: ['golden'], draw: (c) => meal(c, soup) },
  cat: {
    moods: ['golden', 'day'],
    draw: (c) => {
      const coat = c.luck.pick(['#e0913f', '#7d7f86', '#c9a27a'])
      const dark = mix(coat, '#20130c', 0.4)
      // Height and size are fixed, so that both eyes match; the callers pass 710 and 890, equally
      // far from the middle at 800.
      const eye = (x: number) => ellipse(x, 400, 34, 30, '#c8d94a') + ellipse(x, 400, 8, 27, '#15120f')
      // Stripes lean towards the middle of the head: the one from 720 ends at 720 + 80 * 0.25 =
      // 740, the one from 880 at 860, and the one at 800 stays straight.
      const stripe = (x: number) =>
        line(`M${x} 236Q${x + (800 - x) * 0.2} 276 ${x + (800 - x) * 0.25} 310`, dark, 15)
      // The ears precede the head, which covers their lower edges. Their right-hand corners are
      // the left-hand ones mirrored at x 800, for example 590 and 1010, so both sides have to
      // change together. The board at the bottom comes last and hides the end of the body.
      return (
        rect(0, 0, WIDTH, HEIGHT, c.linear(['#d9cdb8', '#a3937a'])) +
        Array.from({ length: 24 }, (_, nth) =>
          rect(70 + (nth % 8) * 185, 50 + Math.floor(nth / 8) * 190, 165, 170, '#8d7757', 1, 6),
        ).join('') +
        c.glow(800, 200, 700) +
        path('M520 900Q520 660 700 610H900Q1080 660 1080 900Z', coat) +
        path('M700 900Q710 720 800 680Q890 720 900 900Z', mix(coat, '#ffffff', 0.6)) +
        polygon([590, 330, 600, 120, 760, 230], coat) +
        polygon([1010, 330, 1000, 120, 840, 230], coat) +
        polygon([622, 290, 626, 170, 716, 236], '#e8a9a0') +
        polygon([978, 290, 974, 170, 884, 236], '#e8a9a0') +
        ellipse(800, 410, 232, 206, coat) +
        [720, 800, 880].map(stripe).join('') +
        ellipse(800, 500, 104, 74, mix(coat, '#ffffff', 0.65)) +
        eye(710) +
        eye(890) +
        path('M776 456H824L800 484Z', '#d9776c') +
        line('M800 484V506M762 516Q784 532 800 508Q816 532 838 516', dark, 6) +
        line('M690 490L520 466M690 508L520 520M910 490L1080 466M910 508L1080 520', '#ffffff', 4, 0.8) +
        rect(0, 840, WIDTH, 60, '#6e4a2c')
      )
    },
  },
  dog: {
    moods: ['day', 'golden'],
    draw: (c) => {
      const coat = c.luck.pick(['#c98b4e', '#8a5a38', '#e5d3b5', '#4a4440'])
      // Derived from the coat, so that the ears are darker than the fur whichever coat is picked.
      const dark = mix(coat, '#20130c', 0.45)
      // The collar goes on after the body and before the head, which overlaps its upper edge. Both
      // highlights are 8 right of and 8 above their eye, as if from one light.
      return (
        c.backdrop(
          `${c.sky()}${c.hills(520, 50, 0.4)}${c.trees(14, 640, 240, '#4c8050')}${rect(0, 630, WIDTH, 270, '#6aa055')}`,
          '#6aa055',
        ) +
        path('M560 900Q560 690 690 640H910Q1040 690 1040 900Z', coat) +
        path('M720 900Q730 740 800 700Q870 740 880 900Z', mix(coat, '#ffffff', 0.5)) +
        rect(676, 640, 248, 34, '#c8372f', 1, 17) +
        circle(800, 690, 24, '#f2c230') +
        path('M620 300Q640 190 800 190T980 300Q1010 470 900 580Q800 650 700 580Q590 470 620 300Z', coat) +
        path(
          'M640 250Q540 250 540 400Q546 510 600 520Q660 470 668 330ZM960 250Q1060 250 1060 400Q1054 510 1000 520Q940 470 932 330Z',
          dark,
        ) +
        path(
          'M800 220Q760 330 720 440Q700 580 800 600T880 440Q840 330 800 220Z',
          mix(coat, '#ffffff', 0.55),
        ) +
        circle(712, 370, 24, '#1b1310') +
        circle(888, 370, 24, '#1b1310') +
        circle(720, 362, 8, '#ffffff') +
        circle(896, 362, 8, '#ffffff') +
        path('M752 448Q800 424 848 448Q840 496 800 500T752 448Z', '#1b1310') +
        line('M800 500V530M740 530Q770 562 800 534Q830 562 860 530', '#1b1310', 8) +
        path('M772 550Q800 562 828 550Q836 620 800 624T772 550Z', '#e86a7a')
      )
    },
  },
} satisfies Record<string, SceneArt>

/** Table with a plate and what is on it, cutlery and a cup of coffee. */
function meal(c: Canvas, dish: (c: Canvas) => string) {
  // Planks are 97 tall at steps of 100, so the darker base shows through as a joint of 3. Their
  // shades use `luck` before the dish does.
  const table = Array.from({ length: 9 }, (_, nth) =>
    rect(0, nth * 100, WIDTH, 97, mix('#9a6a41', '#5e3c22', c.luck.next() * 0.6)),
  )
  // The dish is painted after the plate and has to fit its inner circle, which has radius 280
  // around (800, 460). Both dishes use these canvas coordinates directly, so moving the plate
  // means moving them as well.
  return (
    rect(0, 0, WIDTH, HEIGHT, '#4b2f1b') +
    table.join('') +
    c.glow(560, 160, 760, '#ffdf9a', 0.5) +
    ellipse(820, 500, 370, 350, '#000000', 0.35) +
    circle(800, 460, 350, c.linear(['#ffffff', '#d3d8dc'])) +
    circle(800, 460, 280, '#f7f8f8') +
    dish(c) +
    line('M330 200V720M300 200V320Q330 370 360 320V200', '#dfe4e8', 15) +
    line('M1260 200V720', '#dfe4e8', 17) +
    path('M1240 190Q1300 250 1268 440H1244Z', '#dfe4e8') +
    circle(1450, 190, 130, '#f1efe8') +
    circle(1450, 190, 102, '#4a2a17') +
    ellipse(1430, 170, 50, 32, '#c99a6a', 0.7)
  )
}

/**
 * Fills the inner circle of the plate and leaves a rim of 18 around the lighter broth.
 * `peopleScenes` can name this constant before its declaration, because the draw functions run
 * after the module has loaded.
 */
const soup = (c: Canvas) =>
  circle(800, 460, 280, '#f0d9a8') +
  circle(800, 460, 262, '#f6e6bd') +
  Array.from({ length: 26 }, () => {
    // A random angle and distance place a piece around the centre of the plate. Distances up to
    // 220 keep that point inside the broth of radius 262. As the distance isn't adjusted for area,
    // pieces gather towards the middle.
    const turn = c.luck.next() * Math.PI * 2
    const away = c.luck.next() * 220
    const x = 800 + Math.cos(turn) * away
    const y = 460 + Math.sin(turn) * away
    // All four candidates are built and one is kept. The rectangle hangs from (x, y) by its
    // corner, while the others are centred there.
    return c.luck.pick([
      rect(x, y, 44, 38, '#f2cf7a', 1, 9),
      ellipse(x, y, 34, 22, '#e9a888'),
      circle(x, y, 9, '#5c8f3a'),
      ellipse(x, y, 20, 13, '#e88a3c'),
    ])
  }).join('') +
  line('M700 380Q760 340 830 372', '#ffffff', 12, 0.5)

const fishAndChips = (c: Canvas) =>
  Array.from({ length: 26 }, () => {
    const x = c.luck.between(620, 840)
    const y = c.luck.between(400, 620)
    // The chip is drawn around the origin, turned there and then moved to (x, y). With its
    // position in the rectangle instead, the rotation would swing it around the corner of the
    // canvas.
    return `<g transform="translate(${x} ${y}) rotate(${c.luck.between(-70, 70)})">${rect(-70, -12, 140, 25, c.luck.pick(['#f2c24f', '#e7ae38', '#f7d36f']), 1, 5)}</g>`
  }).join('') +
  `<g transform="rotate(-16 860 380)">${path('M640 380Q680 280 860 284T1070 360L1110 320V440L1066 412Q980 480 840 470T640 380Z', c.linear(['#e9a94a', '#b56f22']))}${line('M730 340Q760 380 734 420M820 320Q850 380 824 440M910 322Q940 380 914 438', '#8f5216', 7, 0.5)}</g>` +
  path('M930 560L1030 520Q1060 600 980 640Z', '#f6e04a') +
  circle(640, 320, 62, '#ffffff') +
  circle(640, 320, 48, '#f4f0cf') +
  [620, 650, 640].map((x, nth) => circle(x, 306 + nth * 14, 5, '#5c8f3a')).join('')
