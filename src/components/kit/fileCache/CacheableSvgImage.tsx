import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { View, type ColorValue, type DimensionValue } from 'react-native'
import { SvgAst, type JsxAST } from 'react-native-svg'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { toError } from '@/lib/errors'
import { loadedSvgs, loadSvg } from './loadSvg'

const FIRST_PAUSE_MS = 2000

type CacheableSvgImageProps = {
  /** Loaded once, on mount. To show another URL, set a new `key`. */
  url: string
  style: { width?: DimensionValue; height?: DimensionValue; color?: ColorValue; fill?: ColorValue }
  onError?: (error: Error) => void
  /** Shown after a failed load, until another attempt succeeds. */
  fallback?: ReactNode
}

/** Fill of the root element. The parts of the drawing inherit it if they have no fill of their own. */
const ownFill = ({ style, fill }: JsxAST['props']) => (typeof style === 'object' && style.fill) || fill

/**
 * SVG image from the file cache. `style.color` replaces `currentColor` in the drawing.
 * The drawing is filled with `style.fill`, or else with its own fill, or else with `style.color`.
 */
export function CacheableSvgImage({ url, style, onError, fallback }: CacheableSvgImageProps) {
  const { width, height, color, fill } = style
  const [drawing, setDrawing] = useState(() => loadedSvgs.get(url) ?? null)
  const [failures, setFailures] = useState(0)
  const load = () =>
    void loadSvg(url).then(setDrawing, (error: unknown) => {
      onError?.(toError(error))
      setFailures((count) => count + 1)
    })
  const loadNow = useEffectEvent(load)
  const isMissing = failures > 0 && !drawing && url !== ''

  useEffect(() => loadNow(), [])
  // Retry with growing pauses. Otherwise the icons of an app that was opened offline could stay empty when the network
  // returns.
  useEffect(() => {
    if (!isMissing) return
    const timer = setTimeout(loadNow, FIRST_PAUSE_MS * 2 ** (failures - 1))
    return () => clearTimeout(timer)
  }, [isMissing, failures])
  useAutoRetry(isMissing, load)

  // Let touches reach the button around the image. An image that appears during a tap would otherwise cancel the tap.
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
