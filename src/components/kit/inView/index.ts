export { InViewContext } from './InViewContext'
export { useHasComeNear } from './useHasComeNear'
export { useInView } from './useInView'
export { useInViewArea } from './useInViewArea'
