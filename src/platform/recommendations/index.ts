import type { StartRecommendations } from './types'

export const startRecommendations: StartRecommendations = async (publisher) => {
  // Loaded here, since the SDK's code fails at once in a build without its native side.
  const { Taboola } = await import('@taboola/react-native-plugin-4x')
  Taboola.init(publisher)
}
