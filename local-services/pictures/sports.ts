/*
 * Draws sports scenes in layers: the spectators or sky, then the field, then the players and the
 * ball. Players are built around an origin at their feet and placed by groups, with the nearer one
 * larger, lower and painted later. Equipment in a group uses the player's coordinates, while a
 * ball placed directly on the canvas has to be matched to the pose by hand. Team colours, skin and
 * seats come from `c.luck`, in the order in which the strings are put together.
 */
import { HEIGHT, WIDTH, type Canvas } from './canvas'
import { circle, ellipse, group, line, path, polygon, rect } from './shapes'
import type { SceneArt } from './land'

/**
 * The colours differ from each other, which `rivals` relies on to tell two teams apart.
 */
const teamColors = ['#1d6fa5', '#c8372f', '#2f7f5f', '#e0a02f', '#5b3b8f']

/** Rows of blurred spectators under floodlights. */
function crowd(c: Canvas, bottom: number) {
  const soft = c.blur(5)
  const people = Array.from({ length: 330 }, () => {
    // One number sets position, size and opacity, so that spectators further down look nearer.
    // With `bottom` at 420, a depth of 0 gives y 130, radius 9 and opacity 0.5, and a depth of 1
    // gives y 390, radius 17 and opacity 0.9.
    const depth = c.luck.next()
    const color = c.luck.pick([...teamColors, '#f1ece2', '#2b3242', '#c98f66', '#e3b18a'])
    return circle(
      c.luck.between(0, WIDTH),
      130 + depth * (bottom - 160),
      9 + depth * 8,
      color,
      0.5 + depth * 0.4,
    )
  })
  const lights = [250, 620, 980, 1350].map(
    (x) => c.glow(x, 70, 210, '#ffffff', 0.75) + rect(x - 46, 52, 92, 26, '#ffffff', 1, 6),
  )
  // The crowd is blurred as one group; the floodlights stay outside it, so that they remain sharp.
  return (
    rect(0, 0, WIDTH, bottom, c.linear(['#0f1626', '#2a3550'])) +
    `<g filter="${soft}">${people.join('')}</g>` +
    lights.join('')
  )
}

/** Athlete in one of several poses. The limbs are thick lines, so that the pose is visible in small images. */
function athlete(
  shirt: string,
  shorts: string,
  skin: string,
  pose: 'run' | 'kick' | 'reach' | 'swing' | 'skate',
) {
  // Feet are near y 0 and negative values go up. Arms start around y -128 and legs at -70 in all
  // poses, where shirt and shorts hide the joints. A new pose has to start there too, or its limbs
  // would look detached.
  const limbs = {
    run: {
      arms: 'M-4 -128L-38 -104L-26 -78M8 -128L40 -112L58 -134',
      legs: 'M-6 -70L-34 -42L-70 -34M6 -70L34 -46L26 -6',
    },
    kick: {
      arms: 'M-6 -128L-44 -118L-66 -138M8 -128L42 -104L66 -112',
      legs: 'M-4 -70L-14 -34L-24 0M6 -70L42 -58L78 -36',
    },
    reach: {
      arms: 'M-4 -128L-18 -162L0 -196M8 -128L30 -164L34 -200',
      legs: 'M-6 -70L-26 -40L-18 -4M6 -70L32 -50L46 -16',
    },
    swing: {
      arms: 'M-4 -128L26 -116L56 -126M8 -128L36 -122L58 -130',
      legs: 'M-6 -70L-32 -36L-38 0M6 -70L30 -36L44 0',
    },
    skate: {
      arms: 'M-4 -126L26 -100L54 -84M8 -126L34 -106L50 -88',
      legs: 'M-6 -70L-44 -44L-74 -14M6 -70L30 -40L20 0',
    },
  }[pose]
  // Limbs come first, so that the clothes cover where they begin.
  return (
    line(limbs.legs, skin, 15) +
    line(limbs.arms, skin, 12) +
    path('M-20 -84Q-24 -136 -8 -140H12Q26 -136 22 -84Z', shirt) +
    path('M-22 -88H24L30 -54H6L0 -66L-8 -54H-30Z', shorts) +
    circle(4, -160, 17, skin) +
    path('M-13 -162Q-12 -182 6 -180T21 -162Q8 -170 -13 -162Z', '#241a16')
  )
}

const skin = (c: Canvas) => c.luck.pick(['#f0c8a4', '#c98f66', '#8d5b3f', '#6b4430'])
/**
 * Takes the first two of the shuffled colours as a pair; the callers destructure no more than
 * that.
 */
const rivals = (c: Canvas) => c.luck.shuffle(teamColors) as [string, string]

export const sportsScenes = {
  soccer: {
    moods: ['night'],
    draw: (c) => {
      const [ours, theirs] = rivals(c)
      // The stripes of grass grow 65, 85 and 105 tall towards the viewer. The kicking foot at (78,
      // -36) lands near 800 + 78 * 2.9 = 1026 and 800 - 36 * 2.9 = 696, just left of the ball,
      // which starts at x 1048.
      return (
        crowd(c, 420) +
        rect(0, 396, WIDTH, 44, '#10294a') +
        rect(0, 440, WIDTH, 460, c.linear(['#3f8f46', '#2a6b34'])) +
        [0, 1, 2]
          .map((nth) =>
            polygon(
              [0, 480 + nth * 150, 1600, 480 + nth * 150, 1600, 545 + nth * 170, 0, 545 + nth * 170],
              '#4c9e52',
              0.55,
            ),
          )
          .join('') +
        line('M0 700L1600 560', '#ffffff', 7, 0.8) +
        group(athlete(theirs, '#ffffff', skin(c), 'run'), 560, 740, 2.2) +
        group(athlete(ours, '#16213a', skin(c), 'kick'), 800, 800, 2.9) +
        ellipse(1090, 800, 40, 8, '#000000', 0.3) +
        ball(1080, 690, 32)
      )
    },
  },
  football: {
    moods: ['night'],
    draw: (c) => {
      const [ours, theirs] = rivals(c)
      // The lines on the field get thicker, from 4 to 10, and further apart, by 90, 120 and 150,
      // which gives the ground its perspective.
      return (
        crowd(c, 430) +
        rect(0, 430, WIDTH, 470, c.linear(['#3c8a45', '#245c2e'])) +
        [480, 570, 690, 840].map((y, nth) => rect(0, y, WIDTH, 4 + nth * 2, '#ffffff', 0.75)).join('') +
        line('M740 60V400M1010 60V400M740 250H1010M875 250V420', '#f5d23c', 12) +
        group(helmeted(theirs, '#f1f1ec', skin(c)), 560, 790, 2.4) +
        group(helmeted(ours, '#f1f1ec', skin(c)), 840, 820, 2.9) +
        `<g transform="translate(1010 510) rotate(-24)">${ellipse(0, 0, 42, 24, '#7b4323')}${line('M-16 0H16M-10 -6V6M0 -6V6M10 -6V6', '#ffffff', 4)}</g>`
      )
    },
  },
  hockey: {
    moods: ['night'],
    draw: (c) => {
      const [ours, theirs] = rivals(c)
      // Starts near the hands of the `skate` pose and is added inside the player's group, so that
      // it scales along. With another pose it would float beside the hands.
      const stick = line('M44 -92L120 -6L150 -2', '#d9b077', 8)
      return (
        crowd(c, 420) +
        rect(0, 390, WIDTH, 90, '#f5f7f9') +
        rect(0, 470, WIDTH, 16, '#f2c230') +
        rect(0, 486, WIDTH, 414, c.linear(['#e9f3f9', '#bcd5e4'])) +
        polygon([0, 640, 1600, 600, 1600, 622, 0, 664], '#c8372f', 0.75) +
        line('M240 700Q500 780 760 760M900 860Q1200 840 1400 760', '#ffffff', 4, 0.9) +
        group(helmeted(theirs, '#20283a', skin(c), 'skate') + stick, 520, 740, 2.2) +
        group(helmeted(ours, '#20283a', skin(c), 'skate') + stick, 800, 820, 2.8) +
        ellipse(1256, 816, 24, 9, '#14161c')
      )
    },
  },
  basketball: {
    moods: ['night'],
    draw: (c) => {
      const [ours, theirs] = rivals(c)
      // The raised hand at (34, -200) lands at 820 + 34 * 2.7 = 912 and 790 - 200 * 2.7 = 250,
      // inside the ball around (912, 232). Moving or scaling this player means moving the ball and
      // its seams.
      return (
        crowd(c, 560) +
        rect(0, 560, WIDTH, 340, c.linear(['#d99b5b', '#a8693a'])) +
        line('M0 690H1600M380 690L240 900M1220 690L1360 900', '#ffffff', 8, 0.8) +
        rect(860, 110, 330, 210, '#ffffff', 0.85, 6) +
        line('M960 180H1090V270H960Z', '#c8372f', 8) +
        ellipse(1024, 320, 66, 13, '#e8642c') +
        line(
          'M962 324L988 410M1000 330L1006 414M1048 330L1042 414M1086 324L1060 410M975 366H1074',
          '#ffffff',
          4,
          0.85,
        ) +
        group(athlete(theirs, theirs, skin(c), 'reach'), 610, 850, 2.5) +
        group(athlete(ours, ours, skin(c), 'reach'), 820, 790, 2.7) +
        circle(912, 232, 38, '#e27a2c') +
        line('M874 232H950M912 194V270M886 204Q906 232 886 260M938 204Q918 232 938 260', '#3a1d0e', 3.5)
      )
    },
  },
  baseball: {
    moods: ['day', 'golden'],
    draw: (c) => {
      const [ours] = rivals(c)
      // Cap and bat belong to the batter's group. The bat begins at (56, -128), between the ends
      // of the two arms in the `swing` pose.
      return (
        c.sky() +
        c.clouds(4) +
        rect(0, 330, WIDTH, 150, '#1f5a3c') +
        c.trees(20, 336, 110) +
        rect(0, 470, WIDTH, 430, c.linear(['#62a153', '#3c7a38'])) +
        ellipse(800, 850, 820, 170, c.linear(['#c98f5a', '#9c6638'])) +
        polygon([1090, 812, 1130, 812, 1140, 836, 1110, 850, 1080, 836], '#ffffff') +
        group(
          athlete(ours, '#f1f1ec', skin(c), 'swing') +
            path('M-15 -166Q-12 -188 8 -184T24 -164L40 -160H18Z', ours) +
            line('M56 -128L120 -190', '#c99a5b', 11),
          760,
          840,
          3,
        ) +
        circle(1210, 400, 17, '#ffffff') +
        line('M1240 402L1330 410M1238 416L1300 432', '#ffffff', 4, 0.5)
      )
    },
  },
  stadium: {
    moods: ['dusk', 'night', 'golden'],
    draw: (c) => {
      const seats = Array.from({ length: 520 }, () => {
        // Angles from 1.02 to 1.98 times pi have a negative sine, so the seats lie above y 700, on
        // the far side of the bowl.
        const turn = Math.PI * (1.02 + c.luck.next() * 0.96)
        // Keeps the seats in a band between 72% and 98% of the way out. Straight up, that is from
        // y 700 - 400 * 0.72 = 412 to 308.
        const away = 0.72 + c.luck.next() * 0.26
        return circle(
          800 + Math.cos(turn) * 860 * away,
          700 + Math.sin(turn) * 400 * away,
          6,
          c.luck.pick([...teamColors, '#f3ede2', '#f3ede2']),
          0.85,
        )
      })
      // The dark ellipse and the pitch follow the seats and cover the inside of the bowl. The
      // masts come later, so that they stand in front of the stands.
      return (
        c.sky() +
        c.clouds(5) +
        ellipse(800, 700, 900, 440, c.linear(['#4a5670', '#1c2437'])) +
        seats.join('') +
        ellipse(800, 740, 640, 250, '#1a2233') +
        ellipse(800, 750, 600, 225, c.linear(['#4ea653', '#2f7a3c'])) +
        line('M800 526V900M450 610H1150M420 860H1180', '#ffffff', 5, 0.75) +
        ellipse(800, 740, 110, 42, 'none') +
        line('M690 740A110 42 0 1 1 910 740A110 42 0 1 1 690 740', '#ffffff', 5, 0.75) +
        [150, 1450]
          .map(
            (x) =>
              line(`M${x} 640V150`, '#8d98ab', 12) +
              rect(x - 70, 100, 140, 64, '#f6f9ff', 1, 6) +
              c.glow(x, 132, 260, '#ffffff', 0.7),
          )
          .join('') +
        rect(0, 880, WIDTH, HEIGHT - 880, '#141a28')
      )
    },
  },
} satisfies Record<string, SceneArt>

/**
 * A pentagon with seams from three of its corners. All offsets are shares of `size`, so the
 * pattern grows with the ball: at size 32 the top corner is 12.8 above the centre. The seams keep
 * a width of 3.
 */
const ball = (x: number, y: number, size: number) =>
  circle(x, y, size, '#ffffff') +
  polygon(
    [
      x,
      y - size * 0.4,
      x + size * 0.38,
      y - size * 0.1,
      x + size * 0.24,
      y + size * 0.34,
      x - size * 0.24,
      y + size * 0.34,
      x - size * 0.38,
      y - size * 0.1,
    ],
    '#1b2130',
  ) +
  line(
    `M${x} ${y - size * 0.4}V${y - size}M${x + size * 0.38} ${y - size * 0.1}L${x + size * 0.9} ${y - size * 0.3}M${x - size * 0.38} ${y - size * 0.1}L${x - size * 0.9} ${y - size * 0.3}`,
    '#1b2130',
    3,
  )

/**
 * Dresses an athlete instead of drawing a new one: wider shoulders and a helmet in the shirt's
 * colour cover the upper body and hair. They fit because both allowed poses leave the torso and
 * head in place.
 */
const helmeted = (shirt: string, trousers: string, face: string, pose: 'run' | 'skate' = 'run') =>
  athlete(shirt, trousers, face, pose) +
  path('M-30 -120Q-34 -142 -6 -142H12Q38 -142 34 -120Z', shirt) +
  path('M-17 -158Q-18 -186 6 -186T26 -164L24 -156H8L4 -146H-12Z', shirt) +
  line('M10 -154H25M12 -148H23', '#e9edf2', 3)
