export type AdvertisingId = {
  /** Returns the device's advertising id, or the all-zero id when the reader does not allow tracking. */
  getId(): Promise<string>
  /** Calls `listener` when the id may have changed. Returns a function that removes the listener. */
  onChange(listener: () => void): () => void
  /** Whether the system can still ask the reader to allow tracking. */
  canAsk(): Promise<boolean>
  /** Shows the system's tracking prompt. Call `getId` afterwards for the new id. */
  requestPermission(): Promise<void>
}

export const NO_ADVERTISING_ID = '00000000-0000-0000-0000-000000000000'
