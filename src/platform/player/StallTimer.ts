/** Longest time that a video or an ad may stall. After a stalled ad, the video continues. */
export const MAX_STALL_MS = 15_000
export const MAX_AD_STALL_MS = 5000

/** Calls `onStall` when playback has stalled, because players don't report this as an error. */
export class StallTimer {
  private timer?: ReturnType<typeof setTimeout>

  constructor(private readonly onStall: () => void) {}

  /** Call this whenever playback makes progress. */
  restart(timeoutMs: number) {
    this.end()
    const half = timeoutMs / 2
    // When the device wakes up, the first timer may fire at once. The second timer gives playback time to continue.
    this.timer = setTimeout(() => {
      this.timer = setTimeout(this.onStall, half)
    }, half)
  }

  end() {
    clearTimeout(this.timer)
  }
}
