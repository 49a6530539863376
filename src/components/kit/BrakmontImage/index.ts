export { BrakmontImage } from './BrakmontImage'
export { fallbackImages } from './fallbackImages'
