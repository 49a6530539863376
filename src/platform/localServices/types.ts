/** Resolves when requests for outside services go to the local services. Resolves immediately in other builds. */
export type ConnectLocalServices = () => Promise<void>
