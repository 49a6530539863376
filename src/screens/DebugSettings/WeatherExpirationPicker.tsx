/*
 * Offers three durations as a radio group and stores the chosen one. The selection is not kept
 * here but derived by comparing each value with the store.
 */
import { Pressable, Text, View } from 'react-native'
import { selectWeatherExpirationDurationFromDebug, setWeatherExpirationDuration } from '@/data/debug'
import { useAppDispatch, useAppSelector } from '@/data/hooks'

/**
 * Values are in milliseconds, so 5 minutes are 5 × 60 × 1000 = 300,000. They also serve as React
 * keys and must differ from each other.
 */
const durations = [
  { label: '30 Second', value: 30_000 },
  { label: '1 Minute', value: 60_000 },
  { label: '5 Minute', value: 300_000 },
]

/**
 * Sets how long loaded weather counts as fresh. Only applies while the debug setting for the weather expiration is on.
 */
export function WeatherExpirationPicker() {
  const dispatch = useAppDispatch()
  // If the stored duration equals none of the three values, no option is shown as selected.
  const duration = useAppSelector(selectWeatherExpirationDurationFromDebug)
  return (
    <View accessibilityRole="radiogroup" className="gap-2">
      <Text className="text-base font-semibold text-text">Set Weather Expiration Duration</Text>
      <View className="flex-row gap-2">
        {durations.map(({ label, value }) => (
          <Pressable
            key={value}
            accessibilityRole="radio"
            aria-checked={value === duration}
            className={`rounded-full border px-4 py-2 ${value === duration ? 'border-button bg-button' : 'border-border'}`}
            onPress={() => dispatch(setWeatherExpirationDuration(value))}
          >
            <Text className={value === duration ? 'text-white' : 'text-text'}>{label}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  )
}
