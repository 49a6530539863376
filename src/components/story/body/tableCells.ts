import { Element, isDomElement } from '@native-html/render'
import { isElement, type StoryNode } from './insertAdsAndCta'

/** Limits the number of rows or columns that a cell spans, as browsers do. */
const MAX_SPAN = 1000

/** Parses a `colspan` or `rowspan` attribute. A missing or invalid value counts as 1. */
export const readSpan = (text = '') => Math.min(MAX_SPAN, Math.max(1, Number.parseInt(text, 10) || 1))

const rowsOf = (part: Element): Element[] =>
  part.name === 'tr' ? [part] : part.children.filter(isDomElement).flatMap(rowsOf)

/**
 * Fills the space below a cell that spans several rows with empty cells. Otherwise the next cells of these rows would
 * move into that space.
 */
export function fillSpannedRows(table: Element) {
  /** For each column, how many more rows its latest cell spans. */
  const remainingRows: number[] = []
  for (const row of rowsOf(table)) {
    const nodes: StoryNode[] = []
    let column = 0
    const passSpanned = () => {
      for (; remainingRows[column]; column++) {
        remainingRows[column]!--
        nodes.push(new Element('td', {}))
      }
    }
    for (const node of row.children) {
      if (isElement(node, 'td') || isElement(node, 'th')) {
        passSpanned()
        const end = column + readSpan(node.attribs.colspan)
        for (; column < end; column++) remainingRows[column] = readSpan(node.attribs.rowspan) - 1
      }
      nodes.push(node)
    }
    passSpanned()
    row.children = nodes
  }
}
