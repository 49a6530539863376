export type DeviceInfo = {
  /** Returns an id that stays the same while the app is installed. */
  getUniqueId(): Promise<string>
  getApplicationName(): string
}
