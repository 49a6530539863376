/** A screen that a test or a developer wants to open. */
export type RouteRequest = { name: string; params?: object }

/** Calls `open` for each request. Returns a function that removes the callback. */
export type OnRouteRequest = (open: (request: RouteRequest) => void) => () => void
