import { createServer } from './createServer'
import { handlers } from './handlers'

/** Answers part of the content service's requests inside the app. Only builds with `DATA_SOURCE=MOCK` load it. */
export const server = createServer(handlers)
export { createServer } from './createServer'
export { emptyAlertsHandlers, handlers } from './handlers'
