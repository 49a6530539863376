/*
 * Draws the badge's frame and shares its style variants through a context, so that the parts
 * nested inside pick matching styles without props of their own.
 */
import { View, type ViewProps } from 'react-native'
import { badgeStyles } from './badgeStyles'
import { BadgeContext, type BadgeLook } from './BadgeContext'

type BadgeProps = ViewProps & BadgeLook

export function Badge({ action, variant, size, riskLevel, disabled, className, ...viewProps }: BadgeProps) {
  const look = { action, variant, size, riskLevel, disabled }
  return (
    <BadgeContext value={look}>
      <View aria-disabled={disabled} {...viewProps} className={badgeStyles(look).frame({ className })} />
    </BadgeContext>
  )
}
Badge.displayName = 'Badge'
