import { memo } from 'react'
import { Text, View } from 'react-native'
import { IonIcon, MaterialCommunityIcon } from '@/components/kit/icons'
import type { DrivingFactor } from '@/data/weather'
import { getFactorMeta, getFactorValue } from './factorTexts'
import { getTextValue } from './getTextValue'

type ContributingFactorItemProps = { factor: DrivingFactor; testID: string }

/** Limits the size of the text. On a small phone, a larger font would break the word "Precipitation". */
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
      {/* The two icon fonts have different line heights. A fixed height aligns the labels below the icons. */}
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
