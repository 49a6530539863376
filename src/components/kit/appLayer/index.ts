export { AppLayer } from './AppLayer'
export { BelowLayers } from './BelowLayers'
