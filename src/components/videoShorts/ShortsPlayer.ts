const RESPONSE_TIMEOUT_MS = 5000

/** States of the YouTube player that the app distinguishes. The player also reports others, such as buffering. */
export const PlayerState = { ENDED: 0, PLAYING: 1, PAUSED: 2 } as const

type PendingRequest = { resolve: (value: number) => void; timer: ReturnType<typeof setTimeout> }

/**
 * Controls the YouTube player in the page of a `ShortsYoutubeEmbed`. Until the player is ready, commands have no
 * effect. The getters reject if the page does not respond.
 */
export class ShortsPlayer {
  private readonly pendingRequests = new Map<string, PendingRequest>()
  private lastId = 0
  private runScript?: (script: string) => void

  /** Connects the player to its page. Without `runScript`, disconnects it. */
  connect(runScript?: (script: string) => void) {
    this.runScript = runScript
  }

  play = () => this.command('playVideo()')
  pause = () => this.command('pauseVideo()')
  stop = () => this.command('stopVideo()')
  seekTo = (seconds: number) => this.command(`seekTo(${seconds}, true)`)
  mute = () => this.command('mute()')
  unMute = () => this.command('unMute()')
  setVolume = (volume: number) => this.command(`setVolume(${volume})`)

  getCurrentTime = () => this.request('getCurrentTime', 0, 'current time')
  getDuration = () => this.request('getDuration', 0, 'duration')
  getPlayerState = () => this.request('getPlayerState', -1, 'player state')
  getVolume = () => this.request('getVolume', 0, 'volume')

  /** Passes a response from the YouTube page to the getter that is waiting for it, such as `getDuration`. */
  resolve(messageId: string, value: unknown) {
    const pending = this.pendingRequests.get(messageId)
    if (!pending || typeof value !== 'number') return
    this.pendingRequests.delete(messageId)
    clearTimeout(pending.timer)
    pending.resolve(value)
  }

  private command(call: string) {
    const [method] = call.split('(')
    this.runScript?.(`if (window.player && player.${method}) player.${call}; true`)
  }

  private request(method: string, fallback: number, subject: string): Promise<number> {
    const messageId = String(++this.lastId)
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => {
        this.pendingRequests.delete(messageId)
        reject(new Error(`Timeout waiting for ${subject}`))
      }, RESPONSE_TIMEOUT_MS)
      this.pendingRequests.set(messageId, { resolve, timer })
      this.runScript?.(
        `post({ messageId: '${messageId}', value: window.player && player.${method} ? player.${method}() : ${fallback} }); true`,
      )
    })
  }
}
