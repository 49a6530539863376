import type { Announce } from './types'

const JOIN_MS = 100

/**
 * Joins all texts of 100 ms into one announcement. Otherwise, the last text would replace the others before a screen
 * reader has read them. Skips a text that is already waiting.
 */
export function joinTexts(announce: Announce): Announce {
  const texts: string[] = []
  return (text) => {
    if (texts.includes(text)) return
    if (texts.push(text) === 1) setTimeout(() => announce(texts.splice(0).join('. ')), JOIN_MS)
  }
}
