import { decodeHtmlEntities } from './decodeHtmlEntities'

/** Converts the content service's markup to HTML. The markup has braces instead of angle brackets: "{b}" for "<b>". */
export const cleanRawRichText = (text: string): string =>
  text.replace(/\{&nbsp;\}/gi, ' ').replace(/\{([^{}]+)\}/g, '<$1>')

/** Plain text of a caption, without HTML tags and the content service's own tags, such as "{b}". */
export const stripCaptionTags = (caption: string | null | undefined): string =>
  decodeHtmlEntities(cleanRawRichText(caption ?? '').replace(/<[^<>]+>/g, '')).trim()
