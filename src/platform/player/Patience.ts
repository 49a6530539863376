/** How long a video may stand still that should play, and an ad, without which the reader goes on. */
export const LONGEST_STALL_MS = 15_000
export const LONGEST_AD_STALL_MS = 5000

/** Ends a wait of which nobody tells that it is in vain. */
export class Patience {
  private timer?: ReturnType<typeof setTimeout>

  constructor(private readonly onLost: () => void) {}

  /** At each sign of life. */
  renew(longestMs: number) {
    this.end()
    const half = longestMs / 2
    // A device that wakes up tells of the first half at once, and then of signs of life.
    this.timer = setTimeout(() => {
      this.timer = setTimeout(this.onLost, half)
    }, half)
  }

  end() {
    clearTimeout(this.timer)
  }
}
