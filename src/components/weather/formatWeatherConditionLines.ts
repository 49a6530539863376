/** Number of characters that fit beside the icon. */
const MAX_LINE_LENGTH = 13

function wrap(words: string[], width: number): string[] {
  const lines: string[] = []
  for (const word of words) {
    const line = lines.at(-1)
    if (line !== undefined && line.length + 1 + word.length <= width)
      lines[lines.length - 1] = `${line} ${word}`
    else lines.push(word)
  }
  return lines
}

/** Breaks a condition of several words into two lines that are as short as possible, or a long one into more lines. */
export function formatWeatherConditionLines(condition: string): string[] {
  const words = condition.split(/\s+/).filter(Boolean)
  let width = Math.max(...words.map(({ length }) => length))
  while (width < MAX_LINE_LENGTH && wrap(words, width).length > 2) width += 1
  return wrap(words, width)
}
