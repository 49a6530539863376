import { memo } from 'react'
import { Text, View } from 'react-native'
import { IonIcon, MaterialCommunityIcon } from '@/components/kit/icons'
import type { DrivingFactor } from '@/data/weather'
import { getFactorMeta, getFactorValue } from './factorTexts'
import { getTextValue } from './getTextValue'

type ContributingFactorItemProps = { factor: DrivingFactor; testID: string }

/** With larger letters, a small phone would break "Precipitation". */
const twoLines = { numberOfLines: 2, adjustsFontSizeToFit: true, maxFontSizeMultiplier: 1.15 }

export const ContributingFactorItem = memo(function ContributingFactorItem({
  factor,
  testID,
}: ContributingFactorItemProps) {
  const meta = getFactorMeta(factor.type)
  const label = getTextValue(factor.label) ?? meta.label
  const icon = {
    testID: `${testID}-icon`,
    accessibilityLabel: `${label} icon`,
    size: 24,
    className: 'text-text',
  }

  return (
    <View
      testID={testID}
      className="flex-1 items-center gap-1 rounded-lg border border-grey-600 px-1 py-2 dark:border-grey-1200"
    >
      {/* The fonts' own lines are of different heights, and the labels stand below them. */}
      <View className="h-6 justify-center">
        {meta.iconSet === 'materialCommunity' ? (
          <MaterialCommunityIcon name={meta.icon} {...icon} />
        ) : (
          <IonIcon name={meta.icon} {...icon} />
        )}
      </View>
      <Text
        testID={`${testID}-label`}
        {...twoLines}
        className="text-center text-xs text-grey-1200 dark:text-grey-600"
      >
        {label}
      </Text>
      <Text testID={`${testID}-value`} {...twoLines} className="text-center text-sm font-bold text-text">
        {getFactorValue(factor)}
      </Text>
    </View>
  )
})
