/** Opens a page of the system's settings. Takes no argument, so that it can be a press handler. */
export type OpenSettingsPage = () => void
