import { decodeHTML } from 'entities/decode'

/** Decodes named and numeric entities, as in "Fish &amp; chips". Returns an empty string for non-strings. */
export const decodeHtmlEntities = (text: string | null | undefined) =>
  typeof text === 'string' ? decodeHTML(text) : ''
