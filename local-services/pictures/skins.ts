/**
 * Lists skin tones as #rrggbb, the form that `mix` requires.
 */
export const skins = ['#f2cfae', '#d9a176', '#b57a52', '#8d5b3f', '#6b4430'] as const
