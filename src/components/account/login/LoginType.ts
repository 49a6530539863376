/** Provider that the sign-in sheet offers, or `All` for a sheet with every sign-in method. */
export const LoginType = { Apple: 'apple', Google: 'google', Facebook: 'facebook', All: 'all' } as const
export type LoginType = (typeof LoginType)[keyof typeof LoginType]
