import { createServer } from './createServer'
import { handlers } from './handlers'

/** Handles some requests to the content service inside the app. Only builds with `DATA_SOURCE=MOCK` load it. */
export const server = createServer(handlers)
export { createServer } from './createServer'
export { emptyAlertsHandlers, handlers } from './handlers'
