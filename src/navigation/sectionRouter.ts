/**
 * Router for a pager of sections. After a swipe, the pager reports the new section only when it has stopped. If the
 * reader has opened another tab or a story by then, the report must not bring back the pager.
 */
export const sectionRouter = () => ({ shouldActionChangeFocus: () => false })
