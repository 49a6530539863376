const circlePath = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0z`

/**
 * The station's sign, "KPAL" and an 8 cut out of a disc: 352 wide, 84 high. Plain outlines, so it needs no
 * font and takes whatever colour it is given.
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
