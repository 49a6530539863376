/*
 * Draws the splash logo as vector paths and offers it through a getter.
 */
import { G, Path, Svg } from 'react-native-svg'

export type SplashLogoProps = { width: string; height: string; color: string; testID: string }

/** Logo that all stations of the group share: the word "NEWS" and a sun over the water. */
export function SvgActive(props: SplashLogoProps) {
  // The paths are filled with `currentColor`, so the `color` prop, which reaches `Svg` through the
  // spread, sets the colour of the whole logo.
  return (
    <Svg viewBox="0 0 123 34" {...props}>
      <G fill="currentColor" fillRule="nonzero" stroke="none">
        <Path d="M0 1H5.4L12.6 13.6V1H18V25H12.6L5.4 12.4V25H0ZM21.4 1H35.4V6H26.8V10.6H34.2V15.4H26.8V20H35.4V25H21.4ZM37.8 1H43.4L46.1 16.2L48.4 1H53.2L55.5 16.2L58.2 1H63.8L58.6 25H53L50.8 12.2L48.6 25H43ZM81 1H73.2a7.2 7.2 0 0 0 0 14.5H74.6a2.2 2.2 0 0 1 0 4.5H66.4v5H74.6a7.2 7.2 0 0 0 0-14.5H73.2a2.2 2.2 0 0 1 0-4.5H81Z" />
        <Path d="M0 29.4H81.8V33.4H0Z" />
        <Path d="M89.1 15.6A17 17 0 0 1 122.9 15.6ZM89.1 18.4H122.9A17 17 0 0 1 122.2 22H89.8A17 17 0 0 1 89.1 18.4ZM90.8 24.6H121.2A17 17 0 0 1 119.1 27.8H92.9A17 17 0 0 1 90.8 24.6ZM95.3 30.2H116.7A17 17 0 0 1 95.3 30.2Z" />
      </G>
    </Svg>
  )
}

/**
 * Returns the component itself, not an element. The reference is the same on each call, so React
 * does not remount the logo when the splash screen renders again.
 */
export const getSplashLogo = () => SvgActive
