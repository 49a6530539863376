import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { View, type ColorValue, type DimensionValue } from 'react-native'
import { SvgAst, type JsxAST } from 'react-native-svg'
import { useRetryMoments } from '@/data/connection/useRetryMoments'
import { toError } from '@/lib/errors'
import { knownDrawings, loadDrawing } from './drawings'

const FIRST_PAUSE_MS = 2000

type CacheableSvgImageProps = {
  /** Loaded once; a later address changes nothing. */
  url: string
  style: { width?: DimensionValue; height?: DimensionValue; color?: ColorValue; fill?: ColorValue }
  onError?: (error: Error) => void
  /** Stands in while the picture cannot be had. */
  fallback?: ReactNode
}

/** What the parts of a drawing have that name no fill themselves. */
const ownFill = ({ style, fill }: JsxAST['props']) => (typeof style === 'object' && style.fill) || fill

/**
 * A vector picture from the file cache. The style's `color` is its current colour, and its fill if it has none of its
 * own; the style's `fill` takes the place of both.
 */
export function CacheableSvgImage({ url, style, onError, fallback }: CacheableSvgImageProps) {
  const { width, height, color, fill } = style
  const [drawing, setDrawing] = useState(() => knownDrawings.get(url) ?? null)
  const [failures, setFailures] = useState(0)
  const load = () =>
    void loadDrawing(url).then(setDrawing, (error: unknown) => {
      onError?.(toError(error))
      setFailures((count) => count + 1)
    })
  const loadNow = useEffectEvent(load)
  const isMissing = failures > 0 && !drawing && url !== ''

  useEffect(() => loadNow(), [])
  // The icons of an app that was opened without a network come once there is one.
  useEffect(() => {
    if (!isMissing) return
    const timer = setTimeout(loadNow, FIRST_PAUSE_MS * 2 ** (failures - 1))
    return () => clearTimeout(timer)
  }, [isMissing, failures])
  useRetryMoments(isMissing, load)

  // A finger on it touches the button below: a drawing that comes during a tap would take the tap away.
  return (
    <View pointerEvents="none" style={{ width, height }}>
      {drawing && width && height ? (
        <SvgAst
          ast={drawing}
          override={{ width, height, color, fill: fill ?? ownFill(drawing.props) ?? color }}
        />
      ) : (
        isMissing && fallback
      )}
    </View>
  )
}
