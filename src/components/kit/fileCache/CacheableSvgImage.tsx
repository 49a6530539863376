import { useEffect, useEffectEvent, useState } from 'react'
import { View, type ColorValue, type DimensionValue } from 'react-native'
import { parse, SvgAst, type JsxAST } from 'react-native-svg'
import { toError } from '@/lib/errors'
import { CacheManager } from './CacheManager'

type CacheableSvgImageProps = {
  /** Loaded once; a later address changes nothing. */
  url: string
  style: { width?: DimensionValue; height?: DimensionValue; color?: ColorValue }
  onError?: (error: Error) => void
}

/** A vector picture from the file cache; its parts in the current colour take the style's `color`. */
export function CacheableSvgImage({ url, style: { width, height, color }, onError }: CacheableSvgImageProps) {
  const [picture, setPicture] = useState<JsxAST | null>(null)
  const load = useEffectEvent(async () => {
    const file = await CacheManager.get(url)
    return parse(await file.getData())
  })
  const fail = useEffectEvent((error: unknown) => onError?.(toError(error)))
  useEffect(() => {
    load().then(setPicture, fail)
  }, [])

  if (!picture || !width || !height) return <View style={{ width, height }} />
  return <SvgAst ast={picture} override={{ width, height, color }} />
}
