import { lazy, Suspense, type ComponentType } from 'react'
import type { RecommendationUnitsProps, StartRecommendations } from './types'

export type * from './types'

// In a build without the native module, the SDK throws on import, so import it only when it is used.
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
