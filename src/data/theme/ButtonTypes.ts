import type { ApplicationTheme } from '@/theme/ApplicationTheme'

/** The kinds of themed button: keys of the theme's button styles. */
export const ButtonTypes = { CHIP: 'chip' } as const

export type ButtonTheme = ApplicationTheme['buttons'][(typeof ButtonTypes)[keyof typeof ButtonTypes]]
