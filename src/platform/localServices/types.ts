/** Resolves once requests for outside services go to the local ones; at once in other builds. */
export type ConnectLocalServices = () => Promise<void>
