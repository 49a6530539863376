import { isText, textOf, type View } from './view'

/** Average width of a character, relative to the font size. Symbols of icon fonts are as wide as they are high. */
const LETTER_WIDTH = 0.53
const SYMBOL = /[\uE000-\uF8FF]|[\u{F0000}-\u{10FFFF}]/u

const widthOf = (word: string, size: number) =>
  [...word].reduce((width, letter) => width + (SYMBOL.test(letter) ? 1 : LETTER_WIDTH) * size, 0)

/** Largest font size of a text and the texts nested in it. React Native's default is 14. */
function fontSizeOf(view: View): number {
  const parts = view.children.filter((child) => isText(child) || child.name === 'RCTVirtualText')
  return Math.max(view.props.fontSize ?? (parts.length > 0 ? 0 : 14), ...parts.map(fontSizeOf))
}

/** Returns the number of lines that a text needs, and the width of the widest one. */
function breakLines(text: string, size: number, room: number) {
  let [lines, widest] = [0, 0]
  for (const paragraph of text.split('\n')) {
    let line = 0
    lines += 1
    for (const word of paragraph.split(/(?<= )/)) {
      const visible = widthOf(word.trimEnd(), size)
      if (line > 0 && line + visible > room) {
        lines += 1
        line = 0
      }
      widest = Math.max(widest, line + visible)
      line += widthOf(word, size)
    }
  }
  return { lines, widest }
}

/** Size of a text that may be at most `room` wide. */
export function sizeOfText(view: View, room: number) {
  const size = fontSizeOf(view)
  const { lines, widest } = breakLines(textOf(view), size, room)
  return {
    width: Math.min(widest, room),
    height: Math.min(lines, view.props.numberOfLines || Infinity) * (view.props.lineHeight ?? size * 1.18),
  }
}
