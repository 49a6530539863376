import { simulator } from '../simulator.web'
import type { OnRouteRequest, RouteRequest } from './types'

/** `window.platform.send('openRoute', { name: 'Settings' })` opens also what no button leads to. */
export const onRouteRequest: OnRouteRequest = (open) =>
  simulator.on('openRoute', (request) => open(request as RouteRequest))
