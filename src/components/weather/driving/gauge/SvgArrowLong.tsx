import type { ComponentProps } from 'react'
import Svg, { Path } from 'react-native-svg'

type SvgProps = ComponentProps<typeof Svg>
type NeedleProps = SvgProps & { fillColor: string; outline: string }

/**
 * Draws only the tip of the needle, at the top of a long view box. When the whole image rotates around its centre, the
 * tip moves along the dial.
 */
const Needle = ({ fillColor, outline, ...svgProps }: NeedleProps) => (
  <Svg viewBox="0 0 27 343" {...svgProps}>
    <Path d="M13.5 2L21 39H6Z" fill={fillColor} stroke={outline} strokeWidth={2} strokeLinejoin="round" />
  </Svg>
)

export const SvgArrowLongLight = (props: SvgProps) => (
  <Needle fillColor="#333333" outline="#FFFFFF" {...props} />
)
export const SvgArrowLongDark = (props: SvgProps) => (
  <Needle fillColor="#FFFFFF" outline="#141414" {...props} />
)
