import { useCallback, useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectGalleryTheme } from '@/data/theme'
import { setFocusedPlayerId } from '@/data/video'
import { GalleryFullScreen } from './GalleryFullScreen'
import type { GalleryMediaItem } from './GalleryMediaItem'
import { UiGallery } from './UiGallery'

type GalleryEmbedProps = {
  media: GalleryMediaItem[]
  /** After the full screen has opened. */
  onHeroPress?: () => void
}

/** The gallery in the story. A press on a page opens it over the whole app; closed, it shows the page seen last. */
export function GalleryEmbed({ media, onHeroPress }: GalleryEmbedProps) {
  const dispatch = useAppDispatch()
  const theme = useAppSelector(selectGalleryTheme)
  const [selectedIndex, setSelectedIndex] = useState(0)
  const [isOpen, setIsOpen] = useState(false)
  const close = useCallback(() => setIsOpen(false), [])
  const open = () => {
    // A video in the story's text would play on unseen.
    dispatch(setFocusedPlayerId(''))
    setIsOpen(true)
    onHeroPress?.()
  }
  const gallery = { media, selectedIndex, onSelectIndex: setSelectedIndex }
  return (
    <>
      <UiGallery {...gallery} theme={theme} onHeroPress={open} />
      {isOpen && <GalleryFullScreen {...gallery} onClose={close} />}
    </>
  )
}
