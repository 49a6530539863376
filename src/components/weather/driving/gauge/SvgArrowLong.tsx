import type { ComponentProps } from 'react'
import Svg, { Path } from 'react-native-svg'

type SvgProps = ComponentProps<typeof Svg>
type NeedleProps = SvgProps & { ground: string; outline: string }

/** Only the upper end is drawn, so that it swings along the dial when the whole turns about its middle. */
const Needle = ({ ground, outline, ...svgProps }: NeedleProps) => (
  <Svg viewBox="0 0 27 343" {...svgProps}>
    <Path d="M13.5 2L21 39H6Z" fill={ground} stroke={outline} strokeWidth={2} strokeLinejoin="round" />
  </Svg>
)

export const SvgArrowLongLight = (props: SvgProps) => <Needle ground="#333333" outline="#FFFFFF" {...props} />
export const SvgArrowLongDark = (props: SvgProps) => <Needle ground="#FFFFFF" outline="#141414" {...props} />
