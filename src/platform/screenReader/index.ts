/*
 * Sends the joined texts to the phone's screen reader through React Native.
 */
import { AccessibilityInfo } from 'react-native'
import { joinTexts } from './joinTexts'
import type { Announce } from './types'

export const announce: Announce = joinTexts((text) => AccessibilityInfo.announceForAccessibility(text))
