/*
 * Styles its text with the variants of the surrounding badge, or with the default ones outside a
 * badge.
 */
import { useContext } from 'react'
import { Text, type TextProps } from 'react-native'
import { badgeStyles } from './badgeStyles'
import { BadgeContext } from './BadgeContext'

export function BadgeText({ className, ...textProps }: TextProps) {
  return <Text {...textProps} className={badgeStyles(useContext(BadgeContext)).text({ className })} />
}
BadgeText.displayName = 'BadgeText'
