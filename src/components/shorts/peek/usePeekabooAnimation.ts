import { useSharedValue, type SharedValue } from 'react-native-reanimated'

type PeekOptions = {
  /** The reader has the first page, a story, in front, and another one follows. */
  isResting: boolean
  pageHeight: number
}

/** Gives how many points the pages are lifted, to show a reader who rests that another one follows. */
export function usePeekabooAnimation(_options: PeekOptions): SharedValue<number> {
  return useSharedValue(0)
}
