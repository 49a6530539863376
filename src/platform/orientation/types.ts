export type ScreenOrientation = {
  lockScreenToPortrait(): Promise<void>
  /** Used for a video that fills the screen. */
  lockScreenToLandscape(): Promise<void>
  unlockScreenOrientation(): Promise<void>
}
