import type { ApplicationTheme } from '@/theme/ApplicationTheme'

/** Types of themed buttons. The values are keys of the theme's button styles. */
export const ButtonTypes = { CHIP: 'chip' } as const

export type ButtonTheme = ApplicationTheme['buttons'][(typeof ButtonTypes)[keyof typeof ButtonTypes]]
