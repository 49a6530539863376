import { decodeHtmlEntities } from './decodeHtmlEntities'

/** Converts the content service's markup to HTML. The markup has braces instead of angle brackets: "{b}" for "<b>". */
export const cleanRawRichText = (text: string): string =>
  text.replace(/\{&nbsp;\}/gi, ' ').replace(/\{([^{}]+)\}/g, '<$1>')

/** Plain text of a caption with HTML or brace markup. */
export const stripCaptionTags = (caption: string | null | undefined): string =>
  decodeHtmlEntities(cleanRawRichText(caption ?? '').replace(/<[^<>]+>/g, '')).trim()
