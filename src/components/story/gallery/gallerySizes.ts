export const THUMBNAIL_SIZE = 80
export const THUMBNAIL_GAP = 10
export const AD_PIP_SIZE = 10
/** An ad's page is at least so high: its card needs the room. */
export const AD_PAGE_HEIGHT = 320
/** Two lines of caption below the picture. */
export const CAPTION_RESERVE = 58
/** The rail and the space around it at the foot of the full screen. */
export const RAIL_RESERVE = 100
