import { decodeHTML } from 'entities/decode'

/** Replaces named and numeric character references, as in "Fish &amp; chips"; whatever is no text is empty. */
export const decodeHtmlEntities = (text: string | null | undefined) =>
  typeof text === 'string' ? decodeHTML(text) : ''
