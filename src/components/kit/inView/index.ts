export { InViewContext } from './InViewContext'
export { useInView } from './useInView'
export { useInViewArea } from './useInViewArea'
