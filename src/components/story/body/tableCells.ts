import { Element, isDomElement } from '@native-html/render'
import { isElement, type StoryNode } from './insertAdsAndCta'

/** As in browsers. */
const MOST = 1000

/** The columns or rows of a cell, as `colspan` or `rowspan` has them. */
export const readSpan = (text = '') => Math.min(MOST, Math.max(1, Number.parseInt(text, 10) || 1))

const rowsOf = (part: Element): Element[] =>
  part.name === 'tr' ? [part] : part.children.filter(isDomElement).flatMap(rowsOf)

/** Below a cell of several rows, puts an empty one into each: else the cells beside it would move to its place. */
export function fillSpannedRows(table: Element) {
  /** By column, how many rows its latest cell still goes on for. */
  const spanned: number[] = []
  for (const row of rowsOf(table)) {
    const nodes: StoryNode[] = []
    let column = 0
    const passSpanned = () => {
      for (; spanned[column]; column++) {
        spanned[column]!--
        nodes.push(new Element('td', {}))
      }
    }
    for (const node of row.children) {
      if (isElement(node, 'td') || isElement(node, 'th')) {
        passSpanned()
        const end = column + readSpan(node.attribs.colspan)
        for (; column < end; column++) spanned[column] = readSpan(node.attribs.rowspan) - 1
      }
      nodes.push(node)
    }
    passSpanned()
    row.children = nodes
  }
}
