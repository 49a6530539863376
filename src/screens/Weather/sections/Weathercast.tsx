import { useMemo } from 'react'
import { View } from 'react-native'
import { VideoPlayer } from '@/components/video'
import { SectionHeading } from '@/components/weather'
import { selectBaseSiteUrl } from '@/config'
import { AdsVideoType, AdTagPage, useAdTagUrl, VideoAdPosition } from '@/data/ads'
import { selectWeathercastData, type WeatherModel } from '@/data/weather'
import { SCREENS } from '@/navigation'
import { Locators } from '@/theme/Locators'
import { useWeatherAdUnit } from './useWeatherAdUnit'

const PAGE = '/weather'

type WeathercastProps = { weatherModel: WeatherModel; heading: string; title: string }

/** The meteorologists' latest film; nothing while there is none. */
export function Weathercast({ weatherModel, heading, title }: WeathercastProps) {
  const { videoUrl, videoUuid, videoThumbnailImageUrl } = selectWeathercastData(weatherModel)
  const { adUnit } = useWeatherAdUnit()
  const { getAdTagUrl } = useAdTagUrl()
  const adTagUrl = useMemo(
    () =>
      getAdTagUrl({
        descriptionUrl: videoUrl,
        url: `${selectBaseSiteUrl()}${PAGE}`,
        vpos: VideoAdPosition.PREROLL,
        adUnit,
        slug: PAGE,
        page: AdTagPage.WEATHER,
        path: PAGE,
        vtype: AdsVideoType.VOD,
      }),
    [getAdTagUrl, videoUrl, adUnit],
  )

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
        />
      </View>
    </>
  )
}
