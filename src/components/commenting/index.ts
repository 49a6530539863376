export { OpenWebTerms } from './OpenWebTerms'
export { useReturnToComments } from './useReturnToComments'
