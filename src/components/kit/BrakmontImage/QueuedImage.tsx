import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { Dimensions, View, type ViewProps } from 'react-native'
import { isImageCached, PlatformImage, type PlatformImageProps } from '@/platform/image'
import { OpenedContext } from './OpenedContext'
import { enqueueImage } from './imageQueue'

/** URLs of images that have loaded since the app started. They don't have to wait when a list renders them again. */
const loadedUrls = new Set<string>()

function isInWindow(view: View | null) {
  let isInside = false
  // On Android, `measureInWindow` calls the callback synchronously, so the `return` below has the measured value.
  view?.measureInWindow((x, y, width, height) => {
    const window = Dimensions.get('window')
    isInside = x < window.width && x + width > 0 && y < window.height && y + height > 0
  })
  return isInside
}

/**
 * Renders an empty view until it is the image's turn to load. Otherwise Android would request all images at once, and
 * the visible ones could load last.
 * To show another `source`, set a new `key`.
 */
export function QueuedImage({ source, onLoad, onError, ...props }: PlatformImageProps) {
  const url = typeof source === 'object' ? source.uri : undefined
  const [mayLoad, setMayLoad] = useState(!url || loadedUrls.has(url))
  const place = useRef<View>(null)
  const screen = useContext(NavigationContext)
  const isOpened = useContext(OpenedContext)
  const isInFront = useEffectEvent(() => isOpened && (screen?.isFocused() ?? true))
  const endTurn = useRef<() => void>(undefined)

  const queue = useEffectEvent(() => {
    if (mayLoad || !url) return
    endTurn.current = enqueueImage({
      isInFront: () => isInFront(),
      isInView: () => isInWindow(place.current),
      isCached: () => isImageCached(url),
      load: () => setMayLoad(true),
    })
    return endTurn.current
  })
  useLayoutEffect(() => queue(), [])

  if (!mayLoad) return <View {...(props as ViewProps)} ref={place} />
  return (
    <PlatformImage
      {...props}
      source={source}
      onLoad={(event) => {
        if (url) loadedUrls.add(url)
        endTurn.current?.()
        onLoad?.(event)
      }}
      onError={(event) => {
        endTurn.current?.()
        onError?.(event)
      }}
    />
  )
}
