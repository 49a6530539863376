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

/**
 * Wraps text outside of any block in a paragraph. The text then looks like other paragraphs, and no ad is inserted in
 * its middle.
 */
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

/** Whether the node is a quotation without text. It would only show its decorative quotation mark, so it is removed. */
const isEmptyQuotation = (node: StoryNode) =>
  isElement(node, 'blockquote') && node.children.every((child) => isBlank(child) || isEmptyParagraph(child))

/** If the story starts with a paragraph, adds the place of the report, such as "KENT", before the paragraph's text. */
function addDateLine(blocks: StoryNode[], dateLine: string) {
  const first = blocks.find((block) => !isEmptyParagraph(block))
  if (dateLine && isElement(first, 'p') && hasText(first)) first.children.unshift(new Text(`${dateLine} — `))
}

/**
 * Prevents text from getting lost. If an embed has no end tag, the parser puts the text after it into the embed, where
 * the text is not rendered. Unknown elements are not rendered either, so they become a `span`.
 */
function repairElement(element: Element) {
  if (element.name === EMBED) {
    element.parent?.children.push(...element.children)
    element.children = []
  } else if (element.name === 'table') fillSpannedRows(element)
  else if (!knownElements[element.name]) element.name = 'span'
}

/** Callbacks that change a story's elements before they are rendered. */
export const arrangeStory = (insertions: BodyInsertions, dateLine: string): DomVisitorCallbacks => ({
  onElement: repairElement,
  onDocument(document: Document) {
    const blocks = gatherBlocks(document.children).filter((block) => !isEmptyQuotation(block))
    addDateLine(blocks, dateLine)
    document.children = insertAdsAndCta(blocks, insertions)
  },
})
