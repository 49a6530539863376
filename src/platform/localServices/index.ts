import type { ConnectLocalServices } from './types'

/** A phone build reaches the services by the addresses in its station file. */
export const connectLocalServices: ConnectLocalServices = async () => {}
