import { useEffect, useEffectEvent, useState } from 'react'
import { View, type ColorValue, type DimensionValue } from 'react-native'
import { SvgAst } from 'react-native-svg'
import { toError } from '@/lib/errors'
import { knownDrawings, loadDrawing } from './drawings'

const FIRST_PAUSE_MS = 2000

type CacheableSvgImageProps = {
  /** Loaded once; a later address changes nothing. */
  url: string
  style: { width?: DimensionValue; height?: DimensionValue; color?: ColorValue; fill?: ColorValue }
  onError?: (error: Error) => void
}

/**
 * A vector picture from the file cache. Its parts in the current colour take the style's `color`, those without a
 * colour of their own its `fill`.
 */
export function CacheableSvgImage({ url, style, onError }: CacheableSvgImageProps) {
  const { width, height, color, fill } = style
  const [drawing, setDrawing] = useState(() => knownDrawings.get(url) ?? null)
  const load = useEffectEvent(async () => setDrawing(await loadDrawing(url)))
  const fail = useEffectEvent((error: unknown) => onError?.(toError(error)))
  const canRetry = useEffectEvent(() => !drawing && url !== '')

  useEffect(() => {
    let isGone = false
    let timer: ReturnType<typeof setTimeout> | undefined
    // The icons of an app that was opened without a network come once there is one.
    const tryToLoad = (pause: number) =>
      load().catch((error: unknown) => {
        if (isGone) return
        fail(error)
        if (canRetry()) timer = setTimeout(tryToLoad, pause, pause * 2)
      })
    void tryToLoad(FIRST_PAUSE_MS)
    return () => {
      isGone = true
      clearTimeout(timer)
    }
  }, [])

  if (!drawing || !width || !height) return <View style={{ width, height }} />
  return <SvgAst ast={drawing} override={{ width, height, color, ...(fill && { fill }) }} />
}
