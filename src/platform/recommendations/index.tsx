import { lazy, Suspense, type ComponentType } from 'react'
import type { RecommendationUnitsProps, StartRecommendations } from './types'

export type * from './types'

// The SDK's code fails at once in a build without its native side, so it is loaded where it is used.
export const startRecommendations: StartRecommendations = async (publisher) => {
  const { Taboola } = await import('@taboola/react-native-plugin-4x')
  Taboola.init(publisher)
}

const Nothing = () => null
const Units = lazy<ComponentType<RecommendationUnitsProps>>(() =>
  import('./SdkUnits').catch(() => ({ default: Nothing })),
)

export const RecommendationUnits = (props: RecommendationUnitsProps) => (
  <Suspense>
    <Units {...props} />
  </Suspense>
)
