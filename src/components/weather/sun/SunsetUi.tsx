import { useMemo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { daylightShare, displaySuntimes } from '@/lib/sunTimes'
import { transparentize } from '@/lib/transparentize'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { standardPalette } from '@/theme/standardPalette'

const SUN_COLOR = '#F9BB15'
const sunHeight = 24
const sunWidth = 24
const sunLook = { width: sunWidth, height: sunHeight, fill: SUN_COLOR }
const ARC = { width: 205, height: 117 }
const RADIUS = ARC.width / 2
/** Y coordinate of the arc's ends. */
const HORIZON = ARC.height - 5

/** SVG path along the arc, from sunrise to the given point. */
const arcPathTo = ({ x, y }: { x: number; y: number }) => `M0 ${HORIZON} A${RADIUS} ${RADIUS} 0 0 1 ${x} ${y}`

type SunsetUiProps = {
  /** Sunrise and sunset in local time, for example "06:32:49 am". */
  sunrise?: string
  sunset?: string
  /** Time for which the sun's position is shown. */
  at: Date
  sunsetUiIcon: string
  theme: ApplicationTheme['weatherScreen']['sunsetUi']
}

/** Arc from sunrise to sunset, with the sun at its position. */
export function SunsetUi({ sunrise, sunset, at, sunsetUiIcon, theme }: SunsetUiProps) {
  const styles = useMemo(() => styleGenerator(theme), [theme])
  const angle = Math.PI * daylightShare(sunrise, sunset, at)
  const sun = { x: RADIUS - RADIUS * Math.cos(angle), y: HORIZON - RADIUS * Math.sin(angle) }
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text allowFontScaling={false} style={styles.label}>
          Sunrise
        </Text>
        <View style={styles.dot} />
        <View style={ARC}>
          <Svg {...ARC}>
            <Path d={`${arcPathTo(sun)} V${HORIZON} Z`} fill={transparentize(SUN_COLOR, 20)} />
            <Path
              d={arcPathTo({ x: ARC.width, y: HORIZON })}
              fill="none"
              stroke={standardPalette.GREY_600}
              strokeWidth={2}
              strokeDasharray="0 5"
              strokeLinecap="round"
            />
          </Svg>
          <View style={[styles.sun, { left: sun.x - sunWidth / 2, top: sun.y - sunHeight / 2 }]} testID="sun">
            {sunsetUiIcon ? <CacheableSvgImage url={sunsetUiIcon} style={sunLook} /> : null}
          </View>
        </View>
        <View style={styles.dot} />
        <Text allowFontScaling={false} style={styles.label}>
          Sunset
        </Text>
      </View>
      <View style={styles.horizon} />
      <View style={styles.times}>
        <Text style={styles.time}>{displaySuntimes(sunrise)}</Text>
        <Text style={styles.time}>{displaySuntimes(sunset)}</Text>
      </View>
    </View>
  )
}

const styleGenerator = ({ titleColor }: SunsetUiProps['theme']) =>
  StyleSheet.create({
    block: { width: '100%', minHeight: 185, alignItems: 'center' },
    row: { flexDirection: 'row', alignItems: 'flex-end', marginHorizontal: 16 },
    label: {
      color: titleColor,
      fontSize: 12,
      fontWeight: 'bold',
      lineHeight: 26,
      // Leaves room for the sun at both ends of the arc.
      marginBottom: 10,
    },
    dot: {
      width: 6,
      height: 6,
      marginBottom: 2,
      borderRadius: 3,
      backgroundColor: standardPalette.GREY_600,
    },
    sun: { position: 'absolute' },
    horizon: { width: '93%', height: 1, backgroundColor: standardPalette.GREY_600 },
    times: {
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      columnGap: '23%',
      width: '100%',
      // Keeps the times below the ends of the arc, even on a wide screen.
      maxWidth: 390,
      paddingTop: 8,
    },
    time: { color: titleColor, fontSize: 16 },
  })
