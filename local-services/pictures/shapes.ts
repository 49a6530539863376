/**
 * Builds SVG elements as strings and blends colours for them. `mix` reads two digits per channel
 * at fixed positions, so it needs #rrggbb; halfway from #000000 to #ffffff is 127.5, rounded to
 * #808080. The other functions round coordinates with `n` and omit the opacity if it is 1, but
 * path data passes through unchanged.
 */
export function mix(from: string, to: string, share: number): string {
  const channel = (color: string, at: number) => parseInt(color.slice(1 + at * 2, 3 + at * 2), 16)
  return `#${[0, 1, 2]
    .map((at) => Math.round(channel(from, at) + (channel(to, at) - channel(from, at)) * share))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`
}

/** Rounds to one decimal place, to keep the SVG short. */
export const n = (value: number) => Number(value.toFixed(1))
// With `opacity` instead of `fill-opacity`, each shape would be rendered separately, which takes much longer.
const alpha = (opacity: number, of = 'fill') =>
  opacity === 1 ? '' : ` ${of}-opacity="${opacity.toFixed(2)}"`

/**
 * Negative sizes become 0, because SVG doesn't allow them.
 */
export const rect = (
  x: number,
  y: number,
  wide: number,
  tall: number,
  fill: string,
  opacity = 1,
  round = 0,
) =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(Math.max(0, wide))}" height="${n(Math.max(0, tall))}" fill="${fill}"${round ? ` rx="${round}"` : ''}${alpha(opacity)}/>`

export const circle = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(radius)}" fill="${fill}"${alpha(opacity)}/>`

export const ellipse = (x: number, y: number, wide: number, tall: number, fill: string, opacity = 1) =>
  `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(wide)}" ry="${n(tall)}" fill="${fill}"${alpha(opacity)}/>`

/**
 * Takes a flat list in which x and y alternate.
 */
export const polygon = (points: readonly number[], fill: string, opacity = 1) =>
  `<polygon points="${points.map(n).join(' ')}" fill="${fill}"${alpha(opacity)}/>`

export const path = (d: string, fill: string, opacity = 1) =>
  `<path d="${d}" fill="${fill}"${alpha(opacity)}/>`

export const line = (d: string, color: string, wide: number, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${wide}" stroke-linecap="round" stroke-linejoin="round"${alpha(opacity, 'stroke')}/>`

/**
 * Content is scaled around its own origin, then moved: at (100, 200) with scale 3, the point (10,
 * -20) lands at (130, 140). Stroke widths grow too.
 */
export const group = (content: string, x: number, y: number, scale = 1, extra = '') =>
  `<g transform="translate(${n(x)} ${n(y)}) scale(${scale})"${extra}>${content}</g>`
