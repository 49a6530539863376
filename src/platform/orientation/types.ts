export type ScreenOrientation = {
  /** Keeps the screen upright, however the phone is held. */
  lockScreenToPortrait(): Promise<void>
  /** Lets it turn with the phone again. */
  unlockScreen(): Promise<void>
}
