export type ScreenOrientation = {
  /** Keeps the screen upright, however the phone is held. */
  lockScreenToPortrait(): Promise<void>
  /** Lays it on its side, for a video that fills it. */
  lockScreenToLandscape(): Promise<void>
  /** Lets it turn with the phone again. */
  unlockScreenOrientation(): Promise<void>
}
