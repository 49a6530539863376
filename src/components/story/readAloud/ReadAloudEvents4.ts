/** Name of the analytics event for a narration (`PLAY`), and values of its parameters. */
export const ReadAloudEvents4 = {
  PLAY: 'audio_play',
  CONTENT_TYPE: 'readaloud',
  AUDIO_AD: 'audio_ad',
  AUDIO_IMPRESSION: 'audio_impression',
} as const
