/** Sign-in method that the sheet offers. */
export const LoginType = { Apple: 'apple', Google: 'google', Facebook: 'facebook', All: 'all' } as const
export type LoginType = (typeof LoginType)[keyof typeof LoginType]
