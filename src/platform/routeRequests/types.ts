/** A request by a test or a developer to open a screen. */
export type RouteRequest = { name: string; params?: object }

/** Calls `open` for each request. Returns a function that removes the callback. */
export type OnRouteRequest = (open: (request: RouteRequest) => void) => () => void
