import { createContext } from 'react'
import type { VariantProps } from 'tailwind-variants'
import type { badgeStyles } from './badgeStyles'

export type BadgeLook = VariantProps<typeof badgeStyles>

/** How the badge looks, for the parts inside it. */
export const BadgeContext = createContext<BadgeLook>({})
BadgeContext.displayName = 'BADGE'
