/**
 * Router for a pager of sections. After a swipe, the pager only reports the new section when it has stopped. By then,
 * the reader may have opened another tab or a story, so the report must not change the focus.
 */
export const sectionRouter = () => ({ shouldActionChangeFocus: () => false })
