import { decodeHTML } from 'entities/decode'

/** Replaces named and numeric character references, as in "Fish &amp; chips"; absent text is empty. */
export const decodeHtmlEntities = (text: string | null | undefined) => (text ? decodeHTML(text) : '')
