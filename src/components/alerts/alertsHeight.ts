/** The space in points that screens keep free at their bottom while the drawer of urgent alerts stands there. */
export const ALERTS_HEIGHT = 76
