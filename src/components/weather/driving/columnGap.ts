/** Between the columns of the card's rows, which stand one above the other. */
export const DRIVING_CONDITIONS_COLUMN_GAP_CLASS = 'gap-x-[6px]'
