import { decodeHtmlEntities } from './decodeHtmlEntities'

/** Converts the content service's markup to HTML: it has braces instead of angle brackets, as in "{b}". */
export const cleanRawRichText = (text: string): string =>
  text.replace(/\{&nbsp;\}/gi, ' ').replace(/\{([^{}]+)\}/g, '<$1>')

/** Plain text of a caption with HTML or brace markup. */
export const stripCaptionTags = (caption: string | null | undefined): string =>
  decodeHtmlEntities(cleanRawRichText(caption ?? '').replace(/<[^<>]+>/g, '')).trim()
