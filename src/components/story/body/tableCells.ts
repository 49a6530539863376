import { Element, isDomElement } from '@native-html/render'

/** The columns or rows of a cell, as `colspan` or `rowspan` has them. */
export const readSpan = (text = '') => Math.max(1, Number.parseInt(text, 10) || 1)

const rowsOf = (part: Element): Element[] =>
  part.name === 'tr' ? [part] : part.children.filter(isDomElement).flatMap(rowsOf)

/** Below a cell of several rows, puts an empty one into each: else the cells beside it would move to its place. */
export function fillSpannedRows(table: Element) {
  /** By column, how many rows its latest cell still goes on for. */
  const spanned: number[] = []
  for (const row of rowsOf(table)) {
    const cells: Element[] = []
    let column = 0
    const passSpanned = () => {
      for (; spanned[column]; column++) {
        spanned[column]!--
        cells.push(new Element('td', {}))
      }
    }
    for (const cell of row.children.filter(isDomElement)) {
      passSpanned()
      cells.push(cell)
      const end = column + readSpan(cell.attribs.colspan)
      for (; column < end; column++) spanned[column] = readSpan(cell.attribs.rowspan) - 1
    }
    passSpanned()
    row.children = cells
  }
}
