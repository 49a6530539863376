/** False for client errors such as 404, because the site shows its own message for them. */
export const isServerFailure = (status: number) => status >= 500
