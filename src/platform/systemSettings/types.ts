/** Opens a page of the system's settings. Has no parameters, so that it can be used as an `onPress` handler. */
export type OpenSettingsPage = () => void
