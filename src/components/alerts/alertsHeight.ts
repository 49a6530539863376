/** The space in points that screens keep free at their bottom while the drawer of urgent alerts stands there. */
export const ALERTS_HEIGHT = 76

/** How high the drawer stands above what is below it, until the reader draws it up. */
export const PHONE_START_HEIGHT = 76
export const TABLET_START_HEIGHT = 85
