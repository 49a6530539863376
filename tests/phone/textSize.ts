import { isText, textOf, type View } from './view'

/** The mean of a text, in parts of the letters' size; a symbol of an icon font is as wide as it is high. */
const LETTER_WIDTH = 0.53
const SYMBOL = /[\uE000-\uF8FF]|[\u{F0000}-\u{10FFFF}]/u

const widthOf = (word: string, size: number) =>
  [...word].reduce((width, letter) => width + (SYMBOL.test(letter) ? 1 : LETTER_WIDTH) * size, 0)

/** A text's own size, or the largest of the parts that it is put together from. */
function fontSizeOf(view: View): number {
  const parts = view.children.filter((child) => isText(child) || child.name === 'RCTVirtualText')
  return Math.max(view.props.fontSize ?? (parts.length > 0 ? 0 : 14), ...parts.map(fontSizeOf))
}

/** How many lines the words take, and how wide the widest is. */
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

/** The room that a text takes where it has so much width. */
export function sizeOfText(view: View, room: number) {
  const size = fontSizeOf(view)
  const { lines, widest } = breakLines(textOf(view), size, room)
  return {
    width: Math.min(widest, room),
    height: Math.min(lines, view.props.numberOfLines || Infinity) * (view.props.lineHeight ?? size * 1.18),
  }
}
