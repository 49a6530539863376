/** What analytics calls the parts of a narration. */
export const ReadAloudEvents4 = {
  PLAY: 'audio_play',
  CONTENT_TYPE: 'readaloud',
  AUDIO_AD: 'audio_ad',
  AUDIO_IMPRESSION: 'audio_impression',
} as const
