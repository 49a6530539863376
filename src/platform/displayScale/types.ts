/** Returns a string that changes with the system's text size and display size. */
export type UseDisplayScale = () => string
