/** Number of days in the forecast list, and of pages in the drawer that shows the details of a day. */
export const DAYS_SHOWN = 7
