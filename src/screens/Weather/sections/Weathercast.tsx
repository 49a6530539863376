/*
 * Shows the weather model's video in a player with a pre-roll ad, and pins that video while it is
 * being watched. Playing stores the whole video object in state, which wins over the model until
 * the video ends or fails, the screen loses focus or the app stops being active. The ad tag is
 * built from the displayed video, so a newer video in the model does not alter it during playback.
 */
import { useIsFocused } from '@react-navigation/native'
import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { useIsAppActive } from '@/components/kit/useIsAppActive'
import { VideoPlayer } from '@/components/video'
import { SectionHeading } from '@/components/weather'
import { selectBaseSiteUrl } from '@/config'
import { AdsVideoType, AdTagPage, useAdTagUrl, VideoAdPosition } from '@/data/ads'
import { selectWeathercastData, type WeatherModel } from '@/data/weather'
import { SCREENS } from '@/navigation'
import { Locators } from '@/theme/Locators'
import { useWeatherAdUnit } from './useWeatherAdUnit'

/**
 * Serves as path, slug and end of the page URL in the ad request. Without a site URL, the page URL
 * is just this path.
 */
const PAGE = '/weather'

type WeathercastProps = { weatherModel: WeatherModel; heading: string; title: string }

/** The meteorologists' latest video. A newer video does not replace it while the reader is watching. */
export function Weathercast({ weatherModel, heading, title }: WeathercastProps) {
  const isFocused = useIsFocused()
  const isAppActive = useIsAppActive()
  const [watched, setWatched] = useState<ReturnType<typeof selectWeathercastData>>()
  // Sets state while rendering, so React renders again before it updates the children. The check
  // for `watched` stops this after one pass; without it, the card would loop while out of focus.
  if (watched && !(isFocused && isAppActive)) setWatched(undefined)
  const release = () => setWatched(undefined)
  const video = watched ?? selectWeathercastData(weatherModel)
  const { videoUrl, videoUuid, videoThumbnailImageUrl } = video
  const { adUnit } = useWeatherAdUnit()
  const { getAdTagUrl } = useAdTagUrl()
  const adTagUrl = useMemo(
    () =>
      getAdTagUrl({
        descriptionUrl: videoUrl,
        url: `${selectBaseSiteUrl() ?? ''}${PAGE}`,
        vpos: VideoAdPosition.PREROLL,
        adUnit,
        slug: PAGE,
        page: AdTagPage.WEATHER,
        path: PAGE,
        vtype: AdsVideoType.VOD,
      }),
    [getAdTagUrl, videoUrl, adUnit],
  )

  // Must stay below the hooks, which have to run in the same order with or without a video.
  if (!videoUrl) return null
  return (
    <>
      <SectionHeading testID="latestWeathercastLabel">{heading}</SectionHeading>
      <View testID={Locators.LatestWeathercastTeaser}>
        <VideoPlayer
          screenName={SCREENS.WEATHER}
          videoTitle={title}
          videoUri={videoUrl}
          videoUuid={videoUuid}
          thumbUrl={videoThumbnailImageUrl}
          adTagUrl={adTagUrl}
          allowUseNavigation
          onPlay={() => setWatched(video)}
          onEnd={release}
          onError={release}
        />
      </View>
    </>
  )
}
