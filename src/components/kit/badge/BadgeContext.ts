import { createContext } from 'react'
import type { VariantProps } from 'tailwind-variants'
import type { badgeStyles } from './badgeStyles'

export type BadgeLook = VariantProps<typeof badgeStyles>

/** Style variants of the badge, for the components inside it. */
export const BadgeContext = createContext<BadgeLook>({})
BadgeContext.displayName = 'BADGE'
