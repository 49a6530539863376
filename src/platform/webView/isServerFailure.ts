/** A page that was refused or is gone says so itself, in the site's own words; a failing server has none. */
export const isServerFailure = (status: number) => status >= 500
