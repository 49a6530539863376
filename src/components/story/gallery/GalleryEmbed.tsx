import { useCallback, useEffect, useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectGalleryTheme } from '@/data/theme'
import { setFocusedPlayerId } from '@/data/video'
import { crashReporter } from '@/platform/crashReporter'
import { findPageAfterChange } from './findPageAfterChange'
import { GalleryFullScreen } from './GalleryFullScreen'
import { isVideo, type GalleryMediaItem } from './GalleryMediaItem'
import { UiGallery } from './UiGallery'

type GalleryEmbedProps = {
  media: GalleryMediaItem[]
  /** Called when the reader opens the gallery in full screen. */
  onHeroPress?: () => void
}

/**
 * Gallery in a story. A tap opens it in full screen. When the reader closes the full screen, the story shows the page
 * that was last open there.
 */
export function GalleryEmbed({ media, onHeroPress }: GalleryEmbedProps) {
  const dispatch = useAppDispatch()
  const theme = useAppSelector(selectGalleryTheme)
  const [selectedIndex, setSelectedIndex] = useState(0)
  /**
   * Index of the page from which the full screen was opened. Until the full screen closes, the gallery behind it stays
   * on this page. Otherwise it would load ads that nobody sees.
   */
  const [openedAt, setOpenedAt] = useState<number>()
  const [lastMedia, setLastMedia] = useState(media)
  if (media !== lastMedia) {
    setLastMedia(media)
    setSelectedIndex(findPageAfterChange(selectedIndex, lastMedia, media))
    if (openedAt !== undefined) setOpenedAt(findPageAfterChange(openedAt, lastMedia, media))
  }
  const selected = media[selectedIndex]
  const videoUri = selected && isVideo(selected) && selected.mediaSource
  useEffect(() => {
    if (videoUri) crashReporter().setAttribute('VideoURI', videoUri)
  }, [videoUri])

  const close = useCallback(() => setOpenedAt(undefined), [])
  const open = () => {
    // Stop a video in the story's text. It would keep playing behind the full screen.
    dispatch(setFocusedPlayerId(''))
    setOpenedAt(selectedIndex)
    onHeroPress?.()
  }
  const gallery = { media, selectedIndex, onSelectIndex: setSelectedIndex }
  return (
    <>
      <UiGallery {...gallery} selectedIndex={openedAt ?? selectedIndex} theme={theme} onHeroPress={open} />
      {openedAt !== undefined && <GalleryFullScreen {...gallery} onClose={close} />}
    </>
  )
}
