/*
 * Draws the dial as SVG: a fading face, a coloured segment with a numeral for each score, and a
 * thin shade along the outer edge. Angles come from `valueToRotationDeg`, which also turns the
 * needle, so segments and needle agree. `pointAt` converts an angle to coordinates, and `arcPath`
 * joins such points to closed bands. The light and dark dials differ only in their colours and
 * gradient ids.
 */
import type { ComponentProps } from 'react'
import Svg, { G, LinearGradient, Path, RadialGradient, Stop, Text } from 'react-native-svg'
import { DEGREES_PER_POINT, RISK_GAUGE_SCALE_MAX, valueToRotationDeg } from './valueToRotationDeg'

/** Dimensions in the SVG's coordinates. The hub, the centre of the dial, is below the visible area. */
const HUB = { x: 187.5, y: 200 }
/**
 * Radii of the coloured band, measured from the hub. The face ends at 149, which leaves a gap of 3
 * before the band.
 */
const RING = { inner: 152, outer: 173 }
const FACE = { inner: 120, outer: 149 }
/**
 * Radius on which the numerals stand, 11 outside the band.
 */
const NUMERALS = 184

/** Gradient colours of the segments, from score 0 on the left to score 6 on the right. */
const segments = [
  ['#39E9DB', '#1DB4C5'],
  ['#50EC8E', '#3FC978'],
  ['#D6F23A', '#97C728'],
  ['#FFD83D', '#E6B800'],
  ['#FFAB2E', '#FD892D'],
  ['#FF5A2E', '#E63B00'],
  ['#FF0000', '#C41818'],
] as const

/** Coordinates of a point on the dial. 0 degrees is straight up, and angles increase clockwise. */
function pointAt(radius: number, degrees: number) {
  const angle = (degrees * Math.PI) / 180
  // SVG's y axis points down, so the cosine is subtracted to move up. `pointAt(173, 0)` is x 187.5
  // and y 27, the top of the band.
  return { x: HUB.x + radius * Math.sin(angle), y: HUB.y - radius * Math.cos(angle) }
}

/**
 * Runs clockwise along the outer arc, then back along the inner one. The large-arc flags are 0, so
 * the band must span less than 180 degrees. The whole dial spans about 151.7.
 */
function arcPath({ inner, outer }: typeof RING, from: number, to: number) {
  const at = (radius: number, degrees: number) => {
    const { x, y } = pointAt(radius, degrees)
    return `${x.toFixed(2)} ${y.toFixed(2)}`
  }
  return (
    `M${at(outer, from)}A${outer} ${outer} 0 0 1 ${at(outer, to)}` +
    `L${at(inner, to)}A${inner} ${inner} 0 0 0 ${at(inner, from)}Z`
  )
}

const half = DEGREES_PER_POINT / 2
/**
 * The first and last segments are centred on their scores, so the dial extends half a segment
 * beyond them: from about -75.8 to 75.8 degrees, while the needle stays within -65 and 65.
 */
const left = valueToRotationDeg(0) - half
const right = valueToRotationDeg(RISK_GAUGE_SCALE_MAX) + half

type SvgProps = ComponentProps<typeof Svg>
type DialColors = { name: string; outline: string; numerals: string; face: string; faceOutline: string }

function Dial({ colors, ...svgProps }: SvgProps & { colors: DialColors }) {
  // SVG refers to gradients by id. The palette's name keeps the ids of the light and dark dials
  // apart, as in `gauge-light-0` and `gauge-dark-0`.
  const idOf = (part: string | number) => `gauge-${colors.name}-${part}`
  // The face gradient is centred on the hub and its first stop is at 120 / 149, about 0.81 of its
  // radius. The face is therefore transparent at its inner edge and solid at its outer edge.
  return (
    <Svg viewBox="0 0 375 165" {...svgProps}>
      {segments.map(([from, to], score) => (
        <LinearGradient key={score} id={idOf(score)} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      ))}
      <RadialGradient id={idOf('face')} gradientUnits="userSpaceOnUse" cx={HUB.x} cy={HUB.y} r={FACE.outer}>
        <Stop offset={FACE.inner / FACE.outer} stopColor={colors.face} stopOpacity={0} />
        <Stop offset="1" stopColor={colors.face} />
      </RadialGradient>
      <Path d={arcPath(FACE, left, right)} fill={`url(#${idOf('face')})`} stroke={colors.faceOutline} />
      {segments.map((_, score) => {
        // Score 1 has its middle at about -43.3 degrees and its segment runs from -54.2 to -32.5.
        // The conversion clamps the score, so a colour pair beyond the maximum would be drawn over
        // the last segment.
        const middle = valueToRotationDeg(score)
        // SVG places text by its baseline, so `y` is lowered by 4 below to centre the digit
        // roughly on this point.
        const numeral = pointAt(NUMERALS, middle)
        return (
          <G key={score}>
            <Path
              d={arcPath(RING, middle - half, middle + half)}
              fill={`url(#${idOf(score)})`}
              stroke={colors.outline}
              strokeWidth={2}
            />
            <Text
              x={numeral.x}
              y={numeral.y + 4}
              fill={colors.numerals}
              fontSize={12}
              fontWeight="bold"
              textAnchor="middle"
            >
              {score}
            </Text>
          </G>
        )
      })}
      <Path
        d={arcPath({ inner: RING.outer - 3, outer: RING.outer }, left, right)}
        fill="#000"
        fillOpacity={0.1}
      />
    </Svg>
  )
}

const light = {
  name: 'light',
  outline: '#FFFFFF',
  numerals: '#4C4C4C',
  face: '#FFFFFF',
  faceOutline: '#BFBFBF',
}
const dark = {
  name: 'dark',
  outline: '#141414',
  numerals: '#CCCCCC',
  face: '#141414',
  faceOutline: '#666666',
}

/** Dial from 0 to 6, without the needle. */
export const SvgGaugeLight = (props: SvgProps) => <Dial colors={light} {...props} />
export const SvgGaugeDark = (props: SvgProps) => <Dial colors={dark} {...props} />
