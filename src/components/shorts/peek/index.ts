export { usePeekabooAnimation } from './usePeekabooAnimation'
export { useShortsViewedOnBackground } from './useShortsViewedOnBackground'
