/**
 * Opens an absolute URL outside the app: in the system's browser, or in the app that handles the URL. Rejects for
 * unsafe URLs such as `javascript:`, and when nothing can open the URL.
 */
export type OpenUrl = (url: string) => Promise<void>
