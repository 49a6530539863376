import { cssInterop } from 'nativewind'
import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { selectPropertyConfigId } from '@/config'
import { networkPicture } from '@/platform/networkPicture'
import type { PictureProps } from '@/platform/picture'
import { useAppDispatch } from '@/data/hooks'
import { USER_AGENT } from '@/data/network'
import { useRetryMoments } from '@/data/connection/useRetryMoments'
import { checkConnection } from '@/data/connection/checkConnection'
import { stationIcon } from './fallbackImages'
import { PictureInTurn } from './PictureInTurn'

const RETRY_DELAY = 50

type BrakmontImageProps = Omit<PictureProps, 'source'> & {
  /** An address, or a picture that ships with the app. */
  uri?: string | number
  /** Drawn over the picture. */
  children?: ReactNode
}

const firstTry = (uri?: string | number) => ({ uri, retries: 0, hasFailed: false })

/**
 * A picture from the network. It is tried twice; then the station's icon takes its place until there is reason to
 * try again.
 * A caller that gives its own `onError` takes both into its own hands.
 */
function NetworkImage({ uri, children, style, ...imageProps }: BrakmontImageProps) {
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
      // Pictures can be all that a short loss of the network meets: nobody else would tell that it is back.
      void dispatch(checkConnection())
    }, RETRY_DELAY)
  }

  useRetryMoments(load.hasFailed, () => setLoad(firstTry(uri)))

  const [icon] = useState(() => stationIcon(selectPropertyConfigId()))
  const picture = useMemo(() => (typeof uri === 'string' ? networkPicture(uri, USER_AGENT) : uri), [uri])
  const showsIcon = !uri || load.hasFailed

  const image = (
    <PictureInTurn
      // A new view loads the address afresh.
      key={`${uri}-${load.retries}`}
      source={showsIcon ? icon : picture}
      onError={showsIcon ? undefined : tryAgain}
      style={children ? StyleSheet.absoluteFill : style}
      // A picture without a text is decoration.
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
