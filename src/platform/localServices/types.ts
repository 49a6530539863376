/**
 * Redirects requests for outside services to the local services, which replace them in development and tests. Does
 * nothing in a build without local services.
 */
export type ConnectLocalServices = () => Promise<void>
