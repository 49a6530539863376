import { decodeHtmlEntities } from './decodeHtmlEntities'

/** The content service writes braces where HTML has angle brackets. */
export const cleanRawRichText = (text: string): string =>
  text.replace(/\{&nbsp;\}/gi, ' ').replace(/\{([^{}]+)\}/g, '<$1>')

/** A caption's text without its markup, in either notation. */
export const stripCaptionTags = (caption: string | null | undefined): string =>
  decodeHtmlEntities(cleanRawRichText(caption ?? '').replace(/<[^<>]+>/g, '')).trim()
