export { BrakmontImage as default } from './BrakmontImage'
export { BrakmontImage } from './BrakmontImage'
export { fallbackImages, stationIcon } from './fallbackImages'
