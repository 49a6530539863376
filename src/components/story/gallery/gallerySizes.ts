export const THUMBNAIL_SIZE = 80
export const THUMBNAIL_GAP = 10
export const AD_PIP_SIZE = 10
/** An ad's page is at least so high: its card needs the room. */
export const AD_PAGE_HEIGHT = 320
/** What two lines of caption take below the picture, in the system's text size. */
export const captionReserve = (fontScale: number) => 22 + 36 * fontScale
/** The space between the pages and the rail in full screen. */
export const RAIL_SPACE = 20
/** How far above the foot of its page the caption of a picture ends in full screen. */
export const PICTURE_CAPTION_BOTTOM = THUMBNAIL_SIZE + 60
