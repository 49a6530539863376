export type DeviceInfo = {
  /** Stays the same for as long as the app is installed. */
  getUniqueId(): Promise<string>
  getApplicationName(): string
}
