import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, type RefObject } from 'react'
import { View } from 'react-native'
import { useInView } from '@/components/kit/inView'
import { DrivingConditionsWidget } from '@/components/weather/driving'
import {
  selectFfDrivingConditionsAd,
  selectFfDrivingConditionsWidget,
  selectPropertyConfigId,
  selectPublisherBaseUrl,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectCity, selectStateAbbreviation, type WeatherModel } from '@/data/weather'
import { SCREENS } from '@/navigation'
import { Events4, getAnalytics4 } from '@/services/analytics'
import { useWeatherAdUnit } from './useWeatherAdUnit'

/** Logs that the reader has seen the card, once for each visit to the screen. */
function useVisibilityEvent(sentinel: RefObject<View | null>) {
  const isFocused = useIsFocused()
  const isInView = useInView(sentinel)
  const isLogged = useRef(false)

  useEffect(() => {
    if (!isFocused) isLogged.current = false
    else if (isInView && !isLogged.current) {
      isLogged.current = true
      void getAnalytics4().logEvent(Events4.NhtsaWeatherWidgetVisibility, {
        station: selectPropertyConfigId(),
        screen: SCREENS.WEATHER,
        screen_type: SCREENS.WEATHER,
      })
    }
  }, [isFocused, isInView])
}

function Card({ weatherModel }: { weatherModel: WeatherModel }) {
  const sentinel = useRef<View>(null)
  useVisibilityEvent(sentinel)

  return (
    <View testID="driving-conditions-widget-visibility-container">
      <DrivingConditionsWidget
        drivingConditions={weatherModel.drivingConditions}
        city={selectCity(weatherModel)}
        stateAbbreviation={selectStateAbbreviation(weatherModel)}
        ffDrivingConditionsAd={useAppSelector(selectFfDrivingConditionsAd)}
        publisherBaseUrl={useAppSelector(selectPublisherBaseUrl)}
        navigationPath={useWeatherAdUnit().navigationPath}
      />
      <View
        ref={sentinel}
        testID="driving-conditions-widget-visibility-sentinel"
        collapsable={false}
        className="pointer-events-none absolute top-1/2 h-px w-full"
      />
    </View>
  )
}

/** How risky driving is at the place that is shown. */
export function Driving({ weatherModel }: { weatherModel: WeatherModel }) {
  const isOn = useAppSelector(selectFfDrivingConditionsWidget)
  return isOn && weatherModel.drivingConditions ? <Card weatherModel={weatherModel} /> : null
}
