export { BrakmontImage } from './BrakmontImage'
export { fallbackImages } from './fallbackImages'
export { OpenedContext } from './OpenedContext'
