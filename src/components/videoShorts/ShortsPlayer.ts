const LONGEST_WAIT_MS = 5000

/** States reported by the YouTube player. All other states are transitions between these. */
export const PlayerState = { ENDED: 0, PLAYING: 1, PAUSED: 2 } as const

type Question = { answer: (value: number) => void; timer: ReturnType<typeof setTimeout> }

/**
 * Controls the YouTube player in the page of a `ShortsYoutubeEmbed`. Until the player is ready, commands have no
 * effect. The getters reject if the page does not respond.
 */
export class ShortsPlayer {
  private readonly questions = new Map<string, Question>()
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

  getCurrentTime = () => this.ask('getCurrentTime', 0, 'current time')
  getDuration = () => this.ask('getDuration', 0, 'duration')
  getPlayerState = () => this.ask('getPlayerState', -1, 'player state')
  getVolume = () => this.ask('getVolume', 0, 'volume')

  /** Resolves a getter with the page's response. */
  answer(messageId: string, value: unknown) {
    const question = this.questions.get(messageId)
    if (!question || typeof value !== 'number') return
    this.questions.delete(messageId)
    clearTimeout(question.timer)
    question.answer(value)
  }

  private command(call: string) {
    const [method] = call.split('(')
    this.runScript?.(`if (window.player && player.${method}) player.${call}; true`)
  }

  private ask(method: string, fallback: number, subject: string): Promise<number> {
    const messageId = String(++this.lastId)
    return new Promise((answer, reject) => {
      const timer = setTimeout(() => {
        this.questions.delete(messageId)
        reject(new Error(`Timeout waiting for ${subject}`))
      }, LONGEST_WAIT_MS)
      this.questions.set(messageId, { answer, timer })
      this.runScript?.(
        `post({ messageId: '${messageId}', value: window.player && player.${method} ? player.${method}() : ${fallback} }); true`,
      )
    })
  }
}
