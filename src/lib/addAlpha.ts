/** Appends an opacity in per cent to a colour of six hexadecimal digits. */
export function addAlpha(color: string, percent: number): string {
  const byte = Math.ceil(255 * (percent / 100))
  return color + byte.toString(16).padStart(2, '0')
}
