const circlePath = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0z`

/**
 * Outlines of the station's logo, "KPAL" and an 8 cut out of a disc: 352 wide and 84 high. The logo needs no font, and
 * can have any colour.
 */
export const wordmark =
  'M0 2h17v33l25-33h20L33 40l31 42H43L22 53l-5 7v22H0z' +
  'M72 2h31q27 0 27 26t-27 26H89v28H72zM89 17v22h12q12 0 12-11t-12-11z' +
  'M132 82L160 2h19l28 80h-18l-6-18h-28l-6 18zM160 49h18l-9-28z' +
  'M217 2h17v65h33v15h-50z' +
  [
    [42, 310, 42],
    [14, 310, 25],
    [5.5, 310, 25],
    [17, 310, 55],
    [7.5, 310, 55],
  ]
    .map(([radius, x, y]) => circlePath(x!, y!, radius!))
    .join('')

export const sign = (color: string) => `<path d="${wordmark}" fill="${color}" fill-rule="evenodd"/>`

/** Centre lines of the letters' strokes, about 56 wide and 68 high. */
const strokes: Record<string, string> = {
  A: 'M0 70L28 0L56 70M10 46H46',
  B: 'M28 32Q50 32 50 16T28 0H0V68H32Q56 68 56 50T32 32H0',
  C: 'M54 16Q48 0 28 0Q0 0 0 34T28 68Q48 68 54 52',
  D: 'M0 0V68H20Q56 68 56 34T20 0Z',
  E: 'M54 0H0V68H54M0 34H48',
  F: 'M54 0H0V75M0 36H46',
  G: 'M54 16Q48 0 28 0Q0 0 0 34T28 68Q54 68 54 38H30',
  H: 'M0 -7V75M56 -7V75M0 34H56',
  I: 'M28 -7V75',
  J: 'M50 -7V44Q50 68 26 68T2 44',
  K: 'M0 -7V75M54 0L2 40M18 28L56 68',
  L: 'M0 -7V68H54',
  M: 'M0 75V0L28 44L56 0V75',
  N: 'M0 75V0L56 68V-7',
  O: 'M28 0Q0 0 0 34T28 68T56 34T28 0Z',
  P: 'M0 75V0H32Q56 0 56 20T32 40H0',
  Q: 'M28 0Q0 0 0 34T28 68T56 34T28 0ZM34 46L58 72',
  R: 'M0 75V0H32Q56 0 56 20T32 40H0M30 40L56 70',
  S: 'M52 14Q46 0 28 0Q4 0 4 17T28 34T54 51T28 68Q6 68 2 53',
  T: 'M-4 0H60M28 0V75',
  U: 'M0 -7V40Q0 68 28 68T56 40V-7',
  V: 'M0 0L28 68L56 0',
  W: 'M0 0L14 68L28 14L42 68L56 0',
  X: 'M0 0L56 68M56 0L0 68',
  Y: 'M0 -2L28 36L56 -2M28 36V75',
  Z: 'M0 0H56L0 68H56',
}

/** Returns SVG paths for call letters. Stations other than KPAL use them as their logo. */
export const lettersOf = (callLetters: string) =>
  [...callLetters]
    .map((letter, nth) => `<path transform="translate(${16 + nth * 88} 8)" d="${strokes[letter] ?? ''}"/>`)
    .join('')
