import { View } from 'react-native'
import { WeatherWidget } from '@/components/weather'
import { selectWeatherIconMapConfig } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectWeatherWidgetThemeConfig } from '@/data/theme'
import { weatherIconCodeToUrl } from '@/data/weather'
import type { Example } from '../Example'

type CardProps = { code: string; condition: string; temperature?: string; high?: string; low?: string }

function Card({ code, condition, temperature = '71°', high = '78°', low = '58°' }: CardProps) {
  const theme = useAppSelector(selectWeatherWidgetThemeConfig)
  const tables = selectWeatherIconMapConfig()
  const background = tables.backgroundImageConfig[code]
  return (
    <WeatherWidget
      testID={`weather ${code}`}
      theme={theme}
      temperature={temperature}
      hiTemperature={high}
      LoTemperature={low}
      weatherCondition={condition}
      iconUri={weatherIconCodeToUrl(tables, code) ?? ''}
      backgroundData={{
        backgroundImage: background?.imageUrl ?? '',
        backgroundColor: background?.backgroundColor ?? '',
      }}
    />
  )
}

export const examples: Example[] = [
  {
    name: 'weather cards',
    render: () => (
      <View className="gap-3 p-4">
        <Card code="85" condition="Sunny" />
        <Card code="66" condition="Partly Cloudy" temperature="9°" high="12°" low="-3°" />
        <Card code="96" condition="Scattered Thunderstorms" />
        <Card code="96" condition="Scattered Thunderstorms" temperature="104°" high="108°" low="100°" />
        <Card code="36" condition="Light Rain with Thunder" temperature="-10°" high="-12°" low="-24°" />
        <Card code="70" condition="Fog" />
        <Card code="20" condition="Fog" />
        <Card code="42" condition="Heavy Snow" />
        <Card code="97" condition="Clear" />
        <Card code="" condition="" temperature="" high="" low="" />
      </View>
    ),
  },
]
