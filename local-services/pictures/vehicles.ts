/*
 * Holds the SVG drawings of the vehicles, each around its own origin, so that a scene can place
 * and scale it with group. Those whose colour may vary are functions, and others are plain strings
 * built once on loading; the ferry needs the canvas for its gradient and its mood. Within a
 * drawing, later parts cover earlier ones.
 */
import type { Canvas } from './canvas'
import { circle, ellipse, line, path, polygon, rect } from './shapes'

/** Car, seen from the side or from behind. Its wheels stand at the height of the origin. */
export const car = (color: string, fromBehind = false) =>
  fromBehind
    ? ellipse(0, 2, 74, 8, '#000000', 0.4) +
      rect(-60, -16, 22, 18, '#15171c') +
      rect(38, -16, 22, 18, '#15171c') +
      path(
        'M-66 -10V-48Q-64 -58 -54 -60L-44 -88Q-40 -94 -30 -94H30Q40 -94 44 -88L54 -60Q64 -58 66 -48V-10Z',
        color,
      ) +
      path('M-44 -62L-36 -84H36L44 -62Z', '#1f2b3a') +
      rect(-62, -48, 22, 11, '#ff5a4a', 1, 4) +
      rect(40, -48, 22, 11, '#ff5a4a', 1, 4) +
      rect(-18, -34, 36, 12, '#f1efe6', 1, 2)
    : ellipse(0, 2, 112, 7, '#000000', 0.35) +
      path('M-108 -14V-36Q-106 -48 -84 -50L-52 -54L-26 -82H38L70 -52Q104 -48 108 -32V-14Z', color) +
      path('M-40 -54L-20 -75H4V-54ZM12 -54V-75H34L56 -54Z', '#1f2b3a') +
      circle(-62, -13, 17, '#15171c') +
      circle(62, -13, 17, '#15171c') +
      circle(-62, -13, 8, '#b8bdc4') +
      circle(62, -13, 8, '#b8bdc4') +
      rect(98, -40, 10, 9, '#fff2c4') +
      rect(-108, -40, 9, 9, '#e0413a')

/**
 * The wheels, at -16 with radius 18, reach 2 below the origin, the line on which the shadow is
 * centred. They come after the body so that they cover its lower edge.
 */
export const truck =
  ellipse(0, 2, 150, 9, '#000000', 0.35) +
  rect(-140, -128, 200, 108, '#eceff1', 1, 4) +
  rect(-120, -92, 120, 16, '#2f6fa3') +
  path('M64 -20V-104H104Q116 -102 124 -70L142 -58V-20Z', '#2f6fa3') +
  path('M78 -64V-92H102Q108 -88 113 -64Z', '#152231') +
  [-100, -62, 100].map((x) => circle(x, -16, 18, '#15171c') + circle(x, -16, 8, '#aab0b8')).join('')

/**
 * The wheels reach 18 below the origin, not 2 as on the truck, so a shadow in the scene has to lie
 * lower. Windows stand 90 apart and are 78 wide; the fifth ends at 158, just before the door at
 * 176.
 */
export const bus =
  path('M-310 -24V-190Q-308 -212 -286 -214H276Q302 -212 308 -186V-24Z', '#1d6fa5') +
  rect(-310, -82, 618, 16, '#f4c542') +
  [-280, -190, -100, -10, 80]
    .map(
      (x) =>
        rect(x, -186, 78, 72, '#182635', 1, 8) +
        polygon([x + 10, -186, x + 34, -186, x + 14, -114, x, -114], '#ffffff', 0.14),
    )
    .join('') +
  rect(176, -186, 62, 156, '#182635', 1, 6) +
  rect(250, -186, 52, 92, '#182635', 1, 8) +
  rect(-60, -208, 190, 18, '#10151d', 1, 4) +
  rect(-50, -203, 110, 8, '#ffb53c') +
  [-200, 110].map((x) => circle(x, -20, 38, '#15171c') + circle(x, -20, 17, '#b8bdc4')).join('') +
  rect(292, -60, 16, 16, '#fff2c4')

/**
 * The hull reaches at most 14 below the origin, so the origin works as the waterline. Its colour
 * is used again for the roof edge.
 */
export const trawler = (hull: string) =>
  path('M-130 -34Q-110 6 -90 14H96Q124 -2 140 -44Q60 -24 -130 -34Z', hull) +
  path('M-121 -18Q0 -8 131 -26L134 -33Q0 -16 -126 -26Z', '#ffffff', 0.85) +
  rect(-50, -96, 76, 66, '#f4f1ea') +
  rect(-56, -104, 88, 9, hull) +
  [-42, -16, 8].map((x) => rect(x, -86, 15, 20, '#2b3c4d')).join('') +
  line('M56 -30V-190M56 -186L122 -46M56 -186L-50 -98M-100 -30V-120M-100 -116L-56 -60', '#3a3430', 4) +
  path('M56 -186L90 -176L56 -168Z', '#e0a02f')

/**
 * Fifteen lower windows, 49 apart, fill x from -360 to 360, so the count and the step belong
 * together. The upper row takes the mood's light colour in dark moods; the lower one stays dark.
 */
export const ferryBoat = (c: Canvas) =>
  path('M-420 -70H420L392 -6Q388 4 372 4H-372Q-388 4 -392 -6Z', c.linear(['#f7f8f8', '#aeb9c0'])) +
  rect(-406, -36, 812, 15, '#1f7a5c') +
  rect(-376, -128, 752, 60, '#f2f4f4') +
  Array.from({ length: 15 }, (_, nth) => rect(-360 + nth * 49, -114, 34, 32, '#22313f', 1, 4)).join('') +
  rect(-290, -186, 580, 58, '#ffffff') +
  Array.from({ length: 16 }, (_, nth) =>
    rect(-276 + nth * 35, -172, 24, 22, c.mood.dark ? c.mood.light : '#34495c', 1, 3),
  ).join('') +
  rect(-300, -192, 600, 8, '#1f7a5c') +
  [-230, 170].map((x) => rect(x, -232, 62, 42, '#ffffff') + rect(x + 6, -224, 50, 16, '#22313f')).join('') +
  rect(-30, -256, 62, 66, '#1f7a5c') +
  rect(-30, -240, 62, 13, '#ffffff') +
  line('M-120 -190V-290M110 -190V-280', '#58626b', 4) +
  path('M-120 -290L-84 -280L-120 -268Z', '#c0392f')

/**
 * The belly shade repeats the lower outline of the body, so both paths must change together. The
 * wings and the engine come later and lie on top.
 */
export const plane =
  path('M-220 6Q-226 -26 -170 -32H150Q214 -26 232 4Q214 24 150 26H-150Q-206 24 -220 6Z', '#f4f6f8') +
  path('M-220 6Q-206 24 -150 26H150Q214 24 232 4Q120 12 -220 6Z', '#b8c3cc') +
  polygon([-208, -24, -232, -108, -190, -108, -140, -30], '#1d6fa5') +
  polygon([-10, 8, -120, 96, -74, 96, 70, 10], '#8fa0ae') +
  polygon([10, -28, -50, -80, -26, -80, 62, -30], '#c5ced6') +
  Array.from({ length: 15 }, (_, nth) => rect(-130 + nth * 19, -16, 9, 11, '#2a3d50', 1, 3)).join('') +
  path('M186 -24Q206 -18 214 -8H180Z', '#2a3d50') +
  ellipse(-20, 52, 32, 13, '#5d6b78')
