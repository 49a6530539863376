import type { OnRouteRequest } from './types'

/** Does nothing: tests and developers can open a screen by its name only in a browser. */
export const onRouteRequest: OnRouteRequest = () => () => {}
