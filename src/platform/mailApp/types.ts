/** Opens the reader's mail app, where it shows the inbox. Rejects when there is none. */
export type OpenMailApp = () => Promise<void>
