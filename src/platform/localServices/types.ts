/** Resolves once every request for an outside service goes to the local ones; at once in other builds. */
export type ConnectLocalServices = () => Promise<void>
