/** Appends an opacity, 0 to 100, to a six-digit hex colour. */
export function addAlpha(color: string, percent: number): string {
  const byte = Math.ceil(255 * (percent / 100))
  return color + byte.toString(16).padStart(2, '0')
}
