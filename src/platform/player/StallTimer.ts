/** Longest time that a video or an ad may stall. After a stalled ad, the video continues. */
export const MAX_STALL_MS = 15_000
export const MAX_AD_STALL_MS = 5000

/** Calls `onStall` when playback makes no progress for too long. Stalled playback causes no error event. */
export class StallTimer {
  private timer?: ReturnType<typeof setTimeout>

  constructor(private readonly onStall: () => void) {}

  /** Restarts the wait. Call this at each sign of progress. */
  restart(timeoutMs: number) {
    this.end()
    const half = timeoutMs / 2
    // When a device wakes up, an overdue timer fires immediately. The second timer leaves time for new progress.
    this.timer = setTimeout(() => {
      this.timer = setTimeout(this.onStall, half)
    }, half)
  }

  end() {
    clearTimeout(this.timer)
  }
}
