/** A screen that a test or a developer asks for by its route. */
export type RouteRequest = { name: string; params?: object }

/** Calls `open` for each request; the result stops that. */
export type OnRouteRequest = (open: (request: RouteRequest) => void) => () => void
