/** Browsers load visible images first by themselves. */
export { Picture as PictureInTurn } from '@/platform/picture'
