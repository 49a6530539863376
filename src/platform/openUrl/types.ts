/**
 * Opens an absolute address outside the app: in the system's browser, or in the app that owns it.
 * Rejects when the address is refused or nothing opens it.
 */
export type OpenUrl = (url: string) => Promise<void>
