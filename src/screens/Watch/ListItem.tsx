/*
 * Turns a video into a card, with the wording and colours of either the live section or the
 * others. The card is memoized, and `onPress` receives the item, so the list can pass the same
 * function to each card.
 */
import { memo } from 'react'
import { useFreshAge, VideoCard } from '@/components/cards'
import type { selectWatchScreenStrings } from '@/data/strings'
import type { WatchTeaser } from '@/data/watch'
import { formatTimeSince } from '@/lib/timeTexts'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

const LIVE_BROADCAST = 'Live Broadcast'
const WEATHER = 'Weather'

/**
 * The label means something different with and without call letters. With "KPAL", a live broadcast
 * becomes "KPAL News at Six", but a weather video keeps its title. Without them, only the weather
 * label replaces the title.
 */
export function getCardTitle({ title, callLetters, analytics: { label } }: WatchTeaser): string {
  if (callLetters) return label === LIVE_BROADCAST ? `${callLetters} ${title}` : title
  return label === WEATHER ? 'Latest Weathercast' : title
}

type ListItemProps = {
  item: WatchTeaser
  index: number
  isLiveSection: boolean
  isNowPlaying: boolean
  isUpNext: boolean
  onPress: (item: WatchTeaser) => void
  strings: ReturnType<typeof selectWatchScreenStrings>
  theme: ApplicationTheme['watch']['screen']
}

/** Card of a video in one of the Watch tab's sections. */
export const ListItem = memo(function ListItem({
  item,
  index,
  isLiveSection,
  isNowPlaying,
  isUpNext,
  onPress,
  strings,
  theme,
}: ListItemProps) {
  // Live strings override default ones with the same key, whereas the theme comes entirely from
  // one section.
  const { defaultSection, liveSection } = strings
  return (
    <VideoCard
      title={getCardTitle(item)}
      nowPlaying={isNowPlaying}
      upNext={isUpNext}
      imageUri={item.teaserImage || item.thumbUrl}
      duration={item.duration}
      timeSincePublish={useFreshAge(() => formatTimeSince(item.publishedDate))}
      isLiveSection={isLiveSection}
      onPress={() => onPress(item)}
      testID={`big-video-card-${index}`}
      strings={{ ...defaultSection.teaserCards, ...(isLiveSection && liveSection.teaserCards) }}
      theme={isLiveSection ? theme.liveSection.teaserCards : theme.defaultSection.teaserCards}
    />
  )
})
