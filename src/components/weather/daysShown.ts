/** So many days have a row in the list and a page in the drawer. */
export const DAYS_SHOWN = 7
