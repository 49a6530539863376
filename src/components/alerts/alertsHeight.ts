/** Space in points that screens keep free at their bottom for the drawer of urgent alerts. */
export const ALERTS_HEIGHT = 76

/** Heights of the collapsed drawer, without the system's navigation bar. */
export const PHONE_START_HEIGHT = 76
export const TABLET_START_HEIGHT = 85
