/*
 * Shows the driving conditions card and reports when the reader sees it. `Driving` decides whether
 * there is a card, and `Card` watches an invisible marker in its middle together with the screen's
 * focus.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { useInView } from '@/components/kit/inView'
import { DrivingConditionsWidget } from '@/components/weather/driving'
import {
  selectFfDrivingConditionsAd,
  selectFfDrivingConditionsWidget,
  selectPublisherBaseUrl,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectCity, selectStateAbbreviation, type WeatherModel } from '@/data/weather'
import { useWeatherAdUnit } from './useWeatherAdUnit'

type DrivingProps = {
  weatherModel: WeatherModel
  /** Called whenever the card becomes visible. */
  onSeen: () => void
}

function Card({ weatherModel, onSeen }: DrivingProps) {
  // The marker is one pixel high and sits at half the card's height, so the card counts as seen
  // when its middle is in view, not when an edge appears.
  const sentinel = useRef<View>(null)
  const isInView = useInView(sentinel)
  // `useIsFocused` has to come first. After `isInView &&` the hook would be skipped in some
  // renders, which breaks React's hook order.
  const isSeen = useIsFocused() && isInView
  // Reports on the change to seen, so scrolling away and back, or leaving the screen and
  // returning, reports again.
  useEffect(() => {
    if (isSeen) onSeen()
  }, [isSeen, onSeen])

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

/** Card with the driving risk at the selected place. */
export function Driving(props: DrivingProps) {
  // `Card` is a separate component so that its hooks and visibility tracking do not run when the
  // flag is off or the model has no driving conditions.
  const isOn = useAppSelector(selectFfDrivingConditionsWidget)
  return isOn && props.weatherModel.drivingConditions ? <Card {...props} /> : null
}
