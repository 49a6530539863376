/*
 * Shows story shorts in a pager that fills its container, with a button on top while newer stories
 * are available. The caller owns the `shorts` state: this component reads its position and loading
 * parts and passes the whole object to the analytics hook and to `ShortsPager`. The measured
 * height of the root view feeds the peek animation, and the result reaches the pager as `lift`.
 */
import { View } from 'react-native'
import { ChipsButton } from '@/components/kit/buttons'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { testProps } from '@/components/kit/testProps'
import { useComponentSize } from '@/components/kit/useComponentSize'
import { isTeaser } from '@/data/feeds'
import { usePeekabooAnimation } from './peek'
import { ShortsPager } from './ShortsPager'
import { ShortsTeaserSkeleton } from './ShortsTeaserSkeleton'
import { useShortsAnalytics } from './useShortsAnalytics'
import type { StoryShorts } from './useStoryShorts'

type ShortsListProps = {
  shorts: StoryShorts
  isFocused: boolean
  /** Place of the list in the app, for analytics. */
  clickSection?: string
}

/** Story shorts, one story per page. The reader swipes up to get to the next story. */
export function ShortsList({ shorts, isFocused, clickSection }: ShortsListProps) {
  const { items, page, isMoving, isLoading, hasNewDataAvailable } = shorts
  const { size, onLayout } = useComponentSize()
  useShortsAnalytics(shorts, { isFocused, clickSection })
  // The length check comes before `items[0]!`, so an empty list never reaches `isTeaser`. A single
  // story doesn't count either, as there is no next page to swipe to.
  const isAtFirstStory = page.index === 0 && items.length > 1 && isTeaser(items[0]!)
  const lift = usePeekabooAnimation({
    isIdle: isAtFirstStory && !isMoving,
    pageHeight: size.height,
  })

  // Must stay below the hooks, because React needs them to run in the same order on every render.
  // Stories that are already there stay on the screen during a later load.
  if (items.length === 0)
    return isLoading ? <ShortsTeaserSkeleton /> : <ConnectedErrorScreen retryFunction={shorts.retry} />

  return (
    <View testID="ShortsList" className="flex-1 bg-background" onLayout={onLayout}>
      {hasNewDataAvailable && (
        <View pointerEvents="box-none" className="absolute top-2 z-10 w-full px-4">
          <ChipsButton title="New Stories" {...testProps('new-stories-button')} onPress={shorts.showNewest} />
        </View>
      )}
      <ShortsPager
        testID="shorts-pager"
        shorts={shorts}
        isFocused={isFocused}
        path="/"
        clickSection={clickSection}
        lift={lift}
      />
    </View>
  )
}
