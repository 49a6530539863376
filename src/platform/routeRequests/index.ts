import type { OnRouteRequest } from './types'

/** Nobody asks on a phone. */
export const onRouteRequest: OnRouteRequest = () => () => {}
