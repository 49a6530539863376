export { AppLayer } from './AppLayer'
export { BelowLayers, useIsBelowLayer } from './BelowLayers'
