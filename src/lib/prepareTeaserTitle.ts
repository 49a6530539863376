/** Headline for a card, without the line breaks and repeated spaces that the content service sends. */
export const prepareTeaserTitle = (title: string) => title.trim().replace(/\s+/g, ' ')
