import { simulator } from '../simulator.web'
import type { OnRouteRequest, RouteRequest } from './types'

/** `window.platform.send('openRoute', { name: 'Settings' })` opens any screen, even if no button leads to it. */
export const onRouteRequest: OnRouteRequest = (open) =>
  simulator.on('openRoute', (request) => open(request as RouteRequest))
