export type AdvertisingId = {
  /** The device's advertising id; the all-zero id when the reader does not allow tracking. */
  getId(): Promise<string>
  /** Whether the system can still ask the reader to allow tracking. */
  canAsk(): Promise<boolean>
  /** Asks the reader, whose answer only the next `getId` tells. */
  requestPermission(): Promise<void>
}

export const NO_ADVERTISING_ID = '00000000-0000-0000-0000-000000000000'
