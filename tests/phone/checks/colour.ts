export type Colour = { red: number; green: number; blue: number; alpha: number }

export const WHITE: Colour = { red: 255, green: 255, blue: 255, alpha: 1 }

/** React Native passes colours to Android as numbers in the format 0xAARRGGBB. */
export const colourOf = (value: number): Colour => ({
  red: (value >> 16) & 255,
  green: (value >> 8) & 255,
  blue: value & 255,
  alpha: (value >>> 24) / 255,
})

export function blend(above: Colour, below: Colour): Colour {
  const mix = (one: number, other: number) => one * above.alpha + other * (1 - above.alpha)
  return {
    red: mix(above.red, below.red),
    green: mix(above.green, below.green),
    blue: mix(above.blue, below.blue),
    alpha: 1,
  }
}

/** Relative luminance, as defined by the accessibility guidelines (WCAG). */
function luminanceOf({ red, green, blue }: Colour) {
  const [r, g, b] = [red, green, blue].map((part) => {
    const share = part / 255
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4
  }) as [number, number, number]
  return 0.2126 * r + 0.7152 * g + 0.0722 * b
}

/** Contrast ratio, from 1 (no difference) to 21 (black on white). */
export function contrastOf(one: Colour, other: Colour) {
  const [darker, lighter] = [luminanceOf(one), luminanceOf(other)].sort((a, b) => a - b) as [number, number]
  return (lighter + 0.05) / (darker + 0.05)
}
