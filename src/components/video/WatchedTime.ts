/** A longer step between two time updates is a seek, and does not count as watched time. */
const MAX_STEP_SECONDS = 2

/** Counts the watched seconds of a video, without the parts that the reader has skipped. */
export class WatchedTime {
  private videoSeconds = 0
  private lastTimePosition = 0
  private isPlaying = false

  getAccumulatedSeconds = () => this.videoSeconds

  trackPlay(position: number) {
    this.isPlaying = true
    this.lastTimePosition = position
  }

  trackPause() {
    this.isPlaying = false
  }

  trackTimeChange(position: number) {
    const step = position - this.lastTimePosition
    if (this.isPlaying && this.lastTimePosition > 0 && step > 0 && step < MAX_STEP_SECONDS)
      this.videoSeconds += step
    this.lastTimePosition = position
  }

  reset() {
    this.videoSeconds = 0
    this.lastTimePosition = 0
    this.isPlaying = false
  }
}
