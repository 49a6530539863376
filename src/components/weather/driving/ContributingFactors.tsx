/*
 * Lays out the leading driving factors side by side under a title. The items share the width
 * equally, so two factors give two wider columns.
 */
import { Text, View } from 'react-native'
import type { DrivingFactor } from '@/data/weather'
import { DRIVING_CONDITIONS_COLUMN_GAP_CLASS } from './columnGap'
import { ContributingFactorItem } from './ContributingFactorItem'

/**
 * Further factors are dropped without notice. The order of `factors` decides which ones are shown,
 * as nothing is sorted here.
 */
const MAX_FACTORS = 3

type ContributingFactorsProps = { factors: DrivingFactor[]; testID: string }

export const ContributingFactors = ({ factors, testID }: ContributingFactorsProps) => (
  <View testID={testID} className="w-full gap-2">
    <Text testID={`${testID}-title`} className="text-center text-base font-bold text-text">
      Contributing Factors
    </Text>
    <View testID={`${testID}-columns`} className={`flex-row ${DRIVING_CONDITIONS_COLUMN_GAP_CLASS}`}>
      {factors.slice(0, MAX_FACTORS).map((factor, index) => (
        <ContributingFactorItem key={index} factor={factor} testID={`${testID}-item-${index}`} />
      ))}
    </View>
  </View>
)
