export type DeviceInfo = {
  /** Stays the same while the app is installed. */
  getUniqueId(): Promise<string>
  getApplicationName(): string
}
