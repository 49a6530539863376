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
  bitmovinConfig: {
    analyticsKey: ANALYTICS_KEY,
    subtitles: { enabled: false, language: '' },
    replayIcon: asset('/common/graphics/video/bitmovin/icons/replay.svg'),
    thumbnailPlayIcon: asset('/common/graphics/video/bitmovin/icons/videoThumbnail.svg'),
    supplementalPlayerUiCss: asset('/common/graphics/video/bitmovin/playerUI.css'),
    supplementalIosPlayerUiCss: asset('/common/graphics/video/bitmovin/iosPlayerUI.css'),
    supplementalVideoShortsUiCss: asset('/common/graphics/shorts/videoShortsUi.css'),
  },
  /** Settings of the player that reads stories aloud. */
  audioPlayerConfig: {
    analyticsKey: ANALYTICS_KEY,
    styles: {
      android: {
        dark: asset('/common/graphics/audio/bitmovin/androidPlayerUIDark.css'),
        light: asset('/common/graphics/audio/bitmovin/androidPlayerUI.css'),
      },
      ios: asset('/common/graphics/audio/bitmovin/iosPlayerUI.css'),
    },
    icons: {
      headphonesIconUrl: asset('/common/graphics/story/controls/audio/listen.svg'),
      waveformIconUrl: asset('/common/graphics/story/controls/audio/now-playing.svg'),
      ios: audioIcons('ios', 'air-play'),
      android: audioIcons('android', 'cast'),
    },
  },
}
