import type { OnRouteRequest } from './types'

/** Only browser builds receive route requests. */
export const onRouteRequest: OnRouteRequest = () => () => {}
