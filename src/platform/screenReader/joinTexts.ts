import type { Announce } from './types'

const JOIN_MS = 100

/**
 * Joins texts that follow each other within 100 ms into one announcement. Otherwise, the last text would replace the
 * others before a screen reader has read them.
 */
export function joinTexts(announce: Announce): Announce {
  const texts: string[] = []
  let timer: ReturnType<typeof setTimeout>
  return (text) => {
    texts.push(text)
    clearTimeout(timer)
    timer = setTimeout(() => announce(texts.splice(0).join('. ')), JOIN_MS)
  }
}
