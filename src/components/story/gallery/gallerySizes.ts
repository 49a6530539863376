export const THUMBNAIL_SIZE = 80
export const THUMBNAIL_GAP = 10
export const AD_PIP_SIZE = 10
/** Minimum height of a page with an ad, so that the ad's card fits. */
export const AD_PAGE_HEIGHT = 320
/** Height of a caption with two lines, for the system's font scale. */
export const getCaptionHeight = (fontScale: number) => 22 + 36 * fontScale
/** Space between the pages and the thumbnails below them, in full screen. */
export const RAIL_SPACE = 20
/** Distance between an image's caption and the bottom of the page, in full screen. */
export const IMAGE_CAPTION_BOTTOM = THUMBNAIL_SIZE + 60
