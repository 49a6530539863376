import { useEffect, useRef } from 'react'
import { useColorScheme } from 'react-native'
import { drawMap } from './drawMap.web'
import { DrawnArea } from './DrawnArea.web'
import { followGestures } from './followGestures.web'
import type { MapViewProps } from './types'

export type * from './types'

/** Draws a map with invented streets. Its accessibility label contains the position. */
export function MapView({ region, showsTraffic = false, mapType = 'standard', testID }: MapViewProps) {
  const canvas = useRef<HTMLCanvasElement>(null)
  const isDark = useColorScheme() === 'dark'
  const area = useRef<DrawnArea>(undefined)
  const redraw = useRef<() => void>(undefined)

  useEffect(() => {
    area.current = new DrawnArea(region)
    redraw.current?.()
  }, [region])

  useEffect(() => {
    const element = canvas.current!
    const ground = mapType === 'satellite' ? 'satellite' : isDark ? 'dark' : 'light'
    const draw = () => {
      const { clientWidth, clientHeight } = element
      element.width = clientWidth * devicePixelRatio
      element.height = clientHeight * devicePixelRatio
      const context = element.getContext('2d')!
      context.scale(devicePixelRatio, devicePixelRatio)
      area.current!.fit(clientWidth, clientHeight)
      drawMap(context, area.current!, { ground, showsTraffic })
      element.ariaLabel = area.current!.describe() + (showsTraffic ? ', with traffic' : '')
    }
    redraw.current = draw
    const stopGestures = followGestures(element, (change) => {
      change(area.current!)
      draw()
    })
    const sizes = new ResizeObserver(draw)
    sizes.observe(element)
    return () => {
      stopGestures()
      sizes.disconnect()
    }
  }, [mapType, isDark, showsTraffic])

  return (
    <canvas
      ref={canvas}
      role="img"
      data-testid={testID}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', touchAction: 'none' }}
    />
  )
}
