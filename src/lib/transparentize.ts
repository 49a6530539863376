import { addAlpha } from './addAlpha'

/** Adds an opacity, 0 to 100, to a hex colour such as "#000" or "#000000". */
export function transparentize(color: string, opacity: number): string {
  const digits = color.length === 4 ? color.slice(1).replace(/./g, '$&$&') : color.slice(1, 7)
  return addAlpha(`#${digits}`, opacity)
}
