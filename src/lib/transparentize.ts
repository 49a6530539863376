import { addAlpha } from './addAlpha'

/** A hexadecimal colour ("#000" or "#000000") at an opacity in per cent: 0 cannot be seen, 100 is solid. */
export function transparentize(color: string, opacity: number): string {
  const digits = color.length === 4 ? color.slice(1).replace(/./g, '$&$&') : color.slice(1, 7)
  return addAlpha(`#${digits}`, opacity)
}
