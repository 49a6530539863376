import {
  Element,
  isDomElement,
  isDomText,
  Text,
  type Document,
  type DomVisitorCallbacks,
} from '@native-html/render'
import { EMBED, knownElements } from './elements'
import {
  insertAdsAndCta,
  isBlank,
  isElement,
  isEmptyParagraph,
  isInline,
  type BodyInsertions,
  type StoryNode,
} from './insertAdsAndCta'
import { fillSpannedRows } from './tableCells'

/** Text outside of any block becomes a paragraph: it looks like one, and no ad comes into its middle. */
function gatherBlocks(nodes: StoryNode[]): StoryNode[] {
  const blocks: StoryNode[] = []
  let paragraph: Element | undefined
  for (const node of nodes) {
    if (isInline(node)) {
      if (!paragraph && isBlank(node)) continue
      if (!paragraph) blocks.push((paragraph = new Element('p', {})))
      paragraph.children.push(node)
    } else if (isDomElement(node)) {
      blocks.push(node)
      paragraph = undefined
    }
  }
  return blocks
}

const hasText = (node: StoryNode): boolean =>
  isDomText(node) ? !isBlank(node) : isDomElement(node) && node.children.some(hasText)

/** Only its quotation mark would show. */
const isEmptyQuotation = (node: StoryNode) =>
  isElement(node, 'blockquote') && node.children.every((child) => isBlank(child) || isEmptyParagraph(child))

/** The place of the report opens the first paragraph, where the story begins with one. */
function addDateLine(blocks: StoryNode[], dateLine: string) {
  const first = blocks.find((block) => !isEmptyParagraph(block))
  if (dateLine && isElement(first, 'p') && hasText(first)) first.children.unshift(new Text(`${dateLine} — `))
}

/**
 * Saves text that would not be drawn: what an embed that was never closed has swallowed, and what stands in
 * elements that nobody knows.
 */
function mendElement(element: Element) {
  if (element.name === EMBED) {
    element.parent?.children.push(...element.children)
    element.children = []
  } else if (element.name === 'table') fillSpannedRows(element)
  else if (!knownElements[element.name]) element.name = 'span'
}

/** What happens to a story's elements between reading and drawing them. */
export const arrangeStory = (insertions: BodyInsertions, dateLine: string): DomVisitorCallbacks => ({
  onElement: mendElement,
  onDocument(document: Document) {
    const blocks = gatherBlocks(document.children).filter((block) => !isEmptyQuotation(block))
    addDateLine(blocks, dateLine)
    document.children = insertAdsAndCta(blocks, insertions)
  },
})
