/*
 * Combines the expandable drawer with the audio player for one story. The parent owns the drawer's
 * size and decides when this component is mounted. The recording is fixed at mounting, while the
 * title, dates, image and ad URL follow the current story. To play another recording, the
 * component must be mounted anew.
 */
import { useState } from 'react'
import {
  constructReadAloudUrl,
  ExpandableDrawer,
  ReadAloudPlayer,
  type DrawerSize,
  type useDrawerHeights,
} from '@/components/story/readAloud'
import {
  selectBaseSiteUrl,
  selectCloseIcon,
  selectFfEnableReadAloudAds,
  selectPropertyConfigLocationTimezone,
  selectReadAloudControlIcons,
  selectStationLogoPlaceholderSmallUrl,
} from '@/config'
import { useAudioAdTagUrl } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import type { Story } from '@/data/story'
import { selectStoryScreenThemeConfig } from '@/data/theme'
import { useTeaserImageUrl } from './useTeaserImageUrl'

/**
 * Includes the result of `useDrawerHeights`, which the parent spreads into the props. The rest
 * parameter below collects these values and hands them to the drawer unchanged.
 */
type StoryNarrationProps = ReturnType<typeof useDrawerHeights> & {
  story: Story
  /** Section from whose list the reader opened the story. Can differ from the story's own section. */
  listSection: string
  /**
   * Never undefined here, because the parent removes this component when the drawer closes.
   */
  drawerSize: DrawerSize
  setDrawerSize(size: DrawerSize): void
  onClose(): void
}

/** Drawer with the player that reads the story aloud. */
export function StoryNarration({
  story,
  listSection,
  drawerSize,
  setDrawerSize,
  onClose,
  ...drawerHeights
}: StoryNarrationProps) {
  const { getAudioAdTagUrl } = useAudioAdTagUrl()
  const hasAds = useAppSelector(selectFfEnableReadAloudAds)
  const teaserImageUrl = useTeaserImageUrl(story)
  const theme = useAppSelector(selectStoryScreenThemeConfig).readAloudPlayer
  const icons = useAppSelector(selectReadAloudControlIcons)
  const closeIcon = useAppSelector(selectCloseIcon)
  const stationLogo = useAppSelector(selectStationLogoPlaceholderSmallUrl)
  // A reload of the story must not replace the recording while the reader is listening.
  const [recording] = useState(() => ({
    url: constructReadAloudUrl(selectBaseSiteUrl() ?? '', story.readAloud),
    name: story.title,
    id: story.readAloud,
  }))
  // Computed on each render, unlike the recording, so it follows a changed section or URL of the
  // story.
  const adTagUrl = hasAds ? getAudioAdTagUrl(story.section, story.url) : ''

  // If a reload changes the title from "A" to "B", the player receives "B" as `title`, while
  // `narration.name` stays "A". The station's logo stands in when the story has no teaser image.
  return (
    <ExpandableDrawer {...drawerHeights} size={drawerSize} setSize={setDrawerSize}>
      <ReadAloudPlayer
        narration={{ ...recording, adTagUrl }}
        title={story.title}
        publishedDateTime={story.publishedDateTime}
        updatedDateTime={story.updatedDateTime}
        stationTimezone={selectPropertyConfigLocationTimezone()}
        imageUrl={teaserImageUrl || stationLogo}
        section={listSection}
        icons={icons}
        closeIcon={closeIcon}
        theme={theme}
        drawerSize={drawerSize}
        onClose={onClose}
      />
    </ExpandableDrawer>
  )
}
