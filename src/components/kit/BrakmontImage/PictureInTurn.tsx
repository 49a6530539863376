import { NavigationContext } from '@react-navigation/native'
import { Image } from 'expo-image'
import { useContext, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { Dimensions, View, type ViewProps } from 'react-native'
import { Picture, type PictureProps } from '@/platform/picture'
import { OpenedContext } from './OpenedContext'
import { waitForTurn } from './pictureTurns'

function isInWindow(view: View | null) {
  let isInside = false
  // A phone answers before it returns.
  view?.measureInWindow((x, y, width, height) => {
    const window = Dimensions.get('window')
    isInside = x < window.width && x + width > 0 && y < window.height && y + height > 0
  })
  return isInside
}

/**
 * Leaves its place empty until it may load: a phone would ask for all pictures at once, and those in view came last.
 * Another source takes a new one of these.
 */
export function PictureInTurn({ source, onLoad, onError, ...props }: PictureProps) {
  const [mayLoad, setMayLoad] = useState(typeof source !== 'object')
  const place = useRef<View>(null)
  const screen = useContext(NavigationContext)
  const isOpen = useContext(OpenedContext)
  const isOpened = useEffectEvent(() => isOpen)
  const endTurn = useRef<() => void>(undefined)

  const queue = useEffectEvent(() => {
    if (mayLoad || typeof source !== 'object') return
    endTurn.current = waitForTurn({
      screen,
      isOpened: () => isOpened(),
      isInView: () => isInWindow(place.current),
      isKept: async () => (await Image.getCachePathAsync(source.uri)) !== null,
      load: () => setMayLoad(true),
    })
    return endTurn.current
  })
  useLayoutEffect(() => queue(), [])

  if (!mayLoad) return <View {...(props as ViewProps)} ref={place} />
  return (
    <Picture
      {...props}
      source={source}
      onLoad={(event) => {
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
