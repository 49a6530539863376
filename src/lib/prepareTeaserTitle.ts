/** A headline as a card shows it: on one run of words, without the feed's line breaks and double blanks. */
export const prepareTeaserTitle = (title: string) => title.trim().replace(/\s+/g, ' ')
