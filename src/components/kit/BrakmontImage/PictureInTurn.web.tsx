/** Browsers load visible images first by themselves. */
export { PlatformImage as PictureInTurn } from '@/platform/image'
