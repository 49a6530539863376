/**
 * For a pager of sections: it tells which one a swipe has brought only when that stands still. By then the reader may
 * have gone on to another tab or a story, and is not brought back.
 */
export const sectionRouter = () => ({ shouldActionChangeFocus: () => false })
