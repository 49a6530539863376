/** Whether the server itself has failed. For a refused or missing page, the site shows its own message. */
export const isServerFailure = (status: number) => status >= 500
