import { asset } from './asset'

/** The station group's key at the player analytics service. */
const ANALYTICS_KEY = '3b9d6c1e-52f0-4a7b-8e14-c0a7d25f9e63'

const audioIcons = (platform: string, castFile: string) => {
  const icon = (file: string) => asset(`/common/graphics/story/controls/audio/${platform}/${file}.svg`)
  return {
    play: icon('play'),
    pause: icon('pause'),
    next: icon('next'),
    backwards: icon('backwards'),
    cast: icon(castFile),
  }
}

export const players = {
  /** Settings of the player for videos. */
  bitmovinConfig: {
    /** Icon of the button that starts a video again after its end. */
    replayIcon: asset('/common/graphics/video/bitmovin/icons/replay.svg'),
    /** Icon of the button that starts a video in a story's gallery. */
    thumbnailPlayIcon: asset('/common/graphics/video/bitmovin/icons/videoThumbnail.svg'),
    // The other fields have no effect.
    analyticsKey: ANALYTICS_KEY,
    subtitles: { enabled: false, language: '' },
    supplementalPlayerUiCss: asset('/common/graphics/video/bitmovin/playerUI.css'),
    supplementalIosPlayerUiCss: asset('/common/graphics/video/bitmovin/iosPlayerUI.css'),
    supplementalVideoShortsUiCss: asset('/common/graphics/shorts/videoShortsUi.css'),
  },
  /** Settings of the player that reads stories aloud. */
  audioPlayerConfig: {
    icons: {
      /** Icon of the "Listen" button. */
      headphonesIconUrl: asset('/common/graphics/story/controls/audio/listen.svg'),
      /** Icons of the player's buttons, also in the browser. */
      android: audioIcons('android', 'cast'),
      // The other icons have no effect.
      waveformIconUrl: asset('/common/graphics/story/controls/audio/now-playing.svg'),
      ios: audioIcons('ios', 'air-play'),
    },
    // The other fields have no effect.
    analyticsKey: ANALYTICS_KEY,
    styles: {
      android: {
        dark: asset('/common/graphics/audio/bitmovin/androidPlayerUIDark.css'),
        light: asset('/common/graphics/audio/bitmovin/androidPlayerUI.css'),
      },
      ios: asset('/common/graphics/audio/bitmovin/iosPlayerUI.css'),
    },
  },
}
