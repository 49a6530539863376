/** Height of the bottom tab bar, without the safe area below it. */
export const NAV_BOTTOM_HEIGHT = () => 65
