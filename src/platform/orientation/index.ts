/*
 * Locks and frees the screen orientation through Expo. The landscape lock allows both landscape
 * directions, but the portrait lock only the upright one.
 */
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation'
import type { ScreenOrientation } from './types'

export const screenOrientation: ScreenOrientation = {
  lockScreenToPortrait: () => lockAsync(OrientationLock.PORTRAIT_UP),
  lockScreenToLandscape: () => lockAsync(OrientationLock.LANDSCAPE),
  unlockScreenOrientation: () => unlockAsync(),
}
