/**
 * Opens an absolute URL outside the app: in the system's browser, or in the app that handles the URL. Rejects when the
 * URL is refused or nothing can open it.
 */
export type OpenUrl = (url: string) => Promise<void>
