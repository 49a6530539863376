export { acceptTerms } from './acceptTerms'
export * from './commentingSlice'
export { useCommentsCount } from './useCommentsCount'
export { selectOpenWebTCLinks } from '../profile'
