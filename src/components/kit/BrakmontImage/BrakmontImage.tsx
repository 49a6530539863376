import { cssInterop } from 'nativewind'
import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { selectPropertyConfigId } from '@/config'
import { createImageSource } from '@/platform/networkImage'
import type { PlatformImageProps } from '@/platform/image'
import { useAppDispatch } from '@/data/hooks'
import { USER_AGENT } from '@/data/network'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { checkConnection } from '@/data/connection/checkConnection'
import { stationIcon } from './fallbackImages'
import { QueuedImage } from './QueuedImage'

const RETRY_DELAY = 50

type BrakmontImageProps = Omit<PlatformImageProps, 'source'> & {
  /** URL, or an image that is bundled with the app. */
  uri?: string | number
  /** Rendered on top of the image. */
  children?: ReactNode
}

const firstTry = (uri?: string | number) => ({ uri, retries: 0, hasFailed: false })

/**
 * Network image. If loading fails twice, shows the station's icon until a retry may succeed, such as when the network
 * returns.
 * `onLoad` is not called for the icon.
 * A caller that passes its own `onError` has to handle all failures itself: there is no retry and no icon.
 */
function NetworkImage({ uri, children, style, onLoad, ...imageProps }: BrakmontImageProps) {
  const [load, setLoad] = useState(() => firstTry(uri))
  if (load.uri !== uri) setLoad(firstTry(uri))

  const dispatch = useAppDispatch()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [uri])
  const tryAgain = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      if (load.retries === 0) return setLoad({ ...load, retries: 1 })
      setLoad({ ...load, hasFailed: true })
      // The app only notices the return of the network if a data request has failed before. If only images have failed,
      // its return would not reload them. So send a data request now.
      void dispatch(checkConnection())
    }, RETRY_DELAY)
  }

  useAutoRetry(load.hasFailed, () => setLoad(firstTry(uri)))

  const [icon] = useState(() => stationIcon(selectPropertyConfigId()))
  const imageSource = useMemo(
    () => (typeof uri === 'string' ? createImageSource(uri, USER_AGENT) : uri),
    [uri],
  )
  const showsIcon = !uri || load.hasFailed

  const image = (
    <QueuedImage
      // A new key remounts the view, which then loads the URL again.
      key={`${uri}-${load.retries}`}
      source={showsIcon ? icon : imageSource}
      onLoad={showsIcon ? undefined : onLoad}
      onError={showsIcon ? undefined : tryAgain}
      style={children ? StyleSheet.absoluteFill : style}
      // Screen readers skip an image without a label, because it is decorative.
      accessible={!!imageProps.accessibilityLabel}
      {...imageProps}
    />
  )
  if (!children) return image
  return (
    <View style={[{ overflow: 'hidden' }, style]}>
      {image}
      {children}
    </View>
  )
}

export const BrakmontImage = cssInterop(NetworkImage, { className: 'style' })
