export type AdvertisingId = {
  /** The device's advertising id; the all-zero id when the reader does not allow tracking. */
  getId(): Promise<string>
  /** Told when the id may have become another one; the result ends it. */
  onChange(listener: () => void): () => void
  /** Whether the system can still ask the reader to allow tracking. */
  canAsk(): Promise<boolean>
  /** Asks the reader, whose answer only the next `getId` tells. */
  requestPermission(): Promise<void>
}

export const NO_ADVERTISING_ID = '00000000-0000-0000-0000-000000000000'
