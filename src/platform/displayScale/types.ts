/**
 * Returns a string that changes with the system's text size and display size. Use it as a `key`, to remount texts that
 * would otherwise keep their old size.
 */
export type UseDisplayScale = () => string
