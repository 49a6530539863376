export { ShortsDfpAd } from './ShortsDfpAd'
