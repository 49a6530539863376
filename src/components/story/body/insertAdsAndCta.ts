import { Element, isDomElement, isDomText, type Document } from '@native-html/render'
import { insert } from '@/lib/insert'
import { AD_UNIT, COMMENTS_CTA, knownElements } from './elements'

export type StoryNode = Document['children'][number]

export type BodyInsertions = {
  /** Number of blocks before the first ad. */
  adOffset: number
  /** Number of blocks between two ads. */
  adInterval: number
  allowAdUnitAtEnd: boolean
  ffEnableUserComment: boolean
}

const MIN_PARAGRAPHS_FOR_CTA = 3

export const isElement = (node: StoryNode | undefined, name: string): node is Element =>
  isDomElement(node) && node.name === name

/** Whether the node is text or an element within a line of text, such as `b`. */
export const isInline = (node: StoryNode) =>
  isDomText(node) || (isDomElement(node) && knownElements[node.name]?.isTranslatableTextual())

/** Whether the node shows nothing: only whitespace or line breaks, even inside an element such as `b`. */
export const isBlank = (node: StoryNode): boolean =>
  isDomElement(node)
    ? Boolean(isInline(node)) && node.children.every(isBlank)
    : isDomText(node) && node.data.trim() === ''

export const isEmptyParagraph = (node: StoryNode) => isElement(node, 'p') && node.children.every(isBlank)

/** Inserts ads and, before the last block of the story, the comments button. Removes empty paragraphs at the end. */
export function insertAdsAndCta(nodes: StoryNode[], insertions: BodyInsertions): StoryNode[] {
  const { adOffset, adInterval, allowAdUnitAtEnd, ffEnableUserComment } = insertions
  const paragraphs = nodes.filter((node) => isElement(node, 'p') && node.children.length > 0)
  const story = nodes.slice(0, nodes.findLastIndex((node) => !isEmptyParagraph(node)) + 1)

  const createAd = (nth: number) => new Element(AD_UNIT, { pos: String(nth + 1) })
  const blocks = insert<StoryNode>(story, createAd, adInterval, {
    startOffset: adOffset,
    insertAtEnd: allowAdUnitAtEnd && story.length > 0,
  })
  if (ffEnableUserComment && paragraphs.length >= MIN_PARAGRAPHS_FOR_CTA && blocks.length > 0) {
    const beforeLast = isElement(blocks.at(-1), AD_UNIT) ? -2 : -1
    blocks.splice(beforeLast, 0, new Element(COMMENTS_CTA, {}))
  }
  return blocks
}
