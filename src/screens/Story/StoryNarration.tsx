import { useState } from 'react'
import { useColorScheme } from 'react-native'
import { getStoryImageUrl } from '@/components/story/gallery'
import { constructReadAloudUrl, ExpandableDrawer, ReadAloudPlayer } from '@/components/story/readAloud'
import {
  selectBaseSiteUrl,
  selectCloseIcon,
  selectFfEnableReadAloudAds,
  selectPropertyConfigLocationTimezone,
  selectReadAloudControlIcons,
  selectReadAloudStyles,
  selectStationLogoPlaceholderSmallUrl,
  useFlag,
} from '@/config'
import { useAudioAdTagUrl } from '@/data/ads'
import { selectIsExpandedAlerts } from '@/data/alerts'
import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import type { Story } from '@/data/story'
import { selectStoryScreenThemeConfig } from '@/data/theme'

const PICTURE_WIDTH = 86

type StoryNarrationProps = {
  story: Story
  /** The path of the list from which the story was opened. */
  section: string
  onClose(): void
}

/** The drawer in which the story is read aloud. */
export function StoryNarration({ story, section, onClose }: StoryNarrationProps) {
  const { getAudioAdTagUrl } = useAudioAdTagUrl()
  const hasAds = useFlag(selectFfEnableReadAloudAds)
  const media2Url = useAppSelector(selectMedia2Url)
  const theme = useAppSelector(selectStoryScreenThemeConfig).readAloudPlayer
  const isExpandedAlerts = useAppSelector(selectIsExpandedAlerts)
  const icons = useFlag(selectReadAloudControlIcons)
  const closeIcon = useFlag(selectCloseIcon)
  const stationLogo = useFlag(selectStationLogoPlaceholderSmallUrl)
  const colorScheme = useColorScheme() === 'dark' ? 'dark' : 'light'
  // One opening plays one recording.
  const [narration] = useState(() => ({
    url: constructReadAloudUrl(selectBaseSiteUrl() ?? '', story.readAloud),
    adTagUrl: hasAds ? getAudioAdTagUrl(story.section, story.url) : '',
    styleSheet: selectReadAloudStyles()[colorScheme],
    name: story.title,
    id: story.readAloud,
  }))

  return (
    <ExpandableDrawer>
      {(drawerSize) => (
        <ReadAloudPlayer
          narration={narration}
          title={story.title}
          publishedDateTime={story.publishedDateTime}
          updatedDateTime={story.updatedDateTime}
          stationTimezone={selectPropertyConfigLocationTimezone()}
          imageUrl={story.teaser ? getStoryImageUrl(media2Url, story.teaser, PICTURE_WIDTH) : stationLogo}
          section={section}
          icons={icons}
          closeIcon={closeIcon}
          theme={theme}
          isExpandedAlerts={isExpandedAlerts}
          drawerSize={drawerSize}
          onClose={onClose}
        />
      )}
    </ExpandableDrawer>
  )
}
