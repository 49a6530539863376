/** Gap between the columns of the card. All rows use the same gap, so that their columns are aligned. */
export const DRIVING_CONDITIONS_COLUMN_GAP_CLASS = 'gap-x-[6px]'
