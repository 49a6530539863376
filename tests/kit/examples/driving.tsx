/*
 * Shows the driving conditions widget with fixed sample data, and the risk levels as pills and
 * badges. `conditions` builds the data from a score and an optional risk word, and `Card` hands it
 * to the widget for a fixed city. The examples vary the score, the word and the position on the
 * page.
 */
import { View } from 'react-native'
import { Badge, BadgeAside, BadgeText } from '@/components/kit/badge'
import { BadgeIcon } from '@/components/kit/badge/BadgeIcon'
import { InViewAwareList } from '@/components/kit/list'
import { DrivingConditionsWidget } from '@/components/weather/driving'
import { DrivingConditionRiskLevel } from '@/components/weather/driving/drivingRisk'
import { RiskPill } from '@/components/weather/driving/RiskPill'
import type { DrivingConditions } from '@/data/weather'
import type { Example } from '../Example'

/**
 * Without `word`, `riskLevel` is undefined and the widget has only the score to go by. The entries
 * differ in the fields they fill: one factor has a severity but no description, and the last hour
 * has a risk level but no score.
 */
const conditions = (score: number, word?: string): DrivingConditions => ({
  current: {
    headline: 'Wet Roads',
    description: 'Slow down, keep your distance and turn your lights on.',
    riskLevel: word,
    score,
    factors: [
      { type: 'wind_speed', description: '14 mph' },
      { type: 'precipitation', label: 'Rain', description: '0.22 in/hr' },
      { type: 'roadSpray', severity: 'high risk' },
    ],
  },
  hourly: [
    { time: '5:00 PM', score: 4 },
    { time: '6:00 PM', score: 1 },
    { hour: 19, time: '7:00 PM', riskLevel: 'Severe' },
  ],
})

const Card = ({ score, word }: { score: number; word?: string }) => (
  <DrivingConditionsWidget
    drivingConditions={conditions(score, word)}
    city="Port Alden"
    stateAbbreviation="WA"
    ffDrivingConditionsAd
    publisherBaseUrl="https://www.example.com/"
  />
)

/**
 * A numeric enum also maps its numbers back to names, so `Object.values` returns both. For `{ Low:
 * 1 }` that is `['Low', 1]`, and the filter leaves `[1]`.
 */
const levels = Object.values(DrivingConditionRiskLevel).filter((level) => typeof level === 'number')

export const examples: Example[] = [
  { name: 'driving conditions', render: () => <Card score={4.6} word="High Risk" /> },
  { name: 'driving conditions, safe', render: () => <Card score={0} /> },
  {
    name: 'driving conditions, below the fold',
    // The spacer of 900 points is taller than a phone window of 844, so the card starts out of
    // view and has to be scrolled to.
    render: () => (
      <InViewAwareList
        data={['space', 'card']}
        keyExtractor={(item) => item}
        renderItem={({ item }) => (item === 'card' ? <Card score={6} /> : <View className="h-[900px]" />)}
      />
    ),
  },
  {
    name: 'risk pills and badges',
    // The number of each level doubles as its score. `as const` keeps the action names as literal
    // types instead of plain strings.
    render: () => (
      <View className="gap-2 p-4">
        {levels.map((riskLevel) => (
          <View key={riskLevel} className="flex-row items-center gap-4">
            <RiskPill riskLevel={riskLevel} score={riskLevel} testID={`level-${riskLevel}`} />
            <RiskPill riskLevel={riskLevel} size="lg" score={riskLevel} />
          </View>
        ))}
        {(['error', 'warning', 'success', 'info', 'muted'] as const).map((action) => (
          <Badge key={action} action={action} variant="outline" size="lg">
            <BadgeIcon name="information-circle-outline" />
            <BadgeText>{action}</BadgeText>
          </Badge>
        ))}
        <Badge disabled size="sm">
          <BadgeAside>3</BadgeAside>
          <BadgeText>Disabled</BadgeText>
        </Badge>
      </View>
    ),
  },
]
