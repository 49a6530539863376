import { useContext, type ComponentProps } from 'react'
import { IonIcon } from '../icons'
import { badgeStyles } from './badgeStyles'
import { BadgeContext } from './BadgeContext'

const sizes = { sm: 12, md: 14, lg: 16 }

type BadgeIconProps = ComponentProps<typeof IonIcon> & { width?: number; height?: number }

/**
 * Icon that is as large as the badge's text, or smaller if the badge has the size `sm`. It can also have its own size.
 */
export function BadgeIcon({ size, width, height, className, ...iconProps }: BadgeIconProps) {
  const look = useContext(BadgeContext)
  return (
    <IonIcon
      {...iconProps}
      size={size ?? width ?? height ?? sizes[look.size ?? 'md']}
      className={badgeStyles(look).icon({ className })}
    />
  )
}
BadgeIcon.displayName = 'BadgeIcon'
