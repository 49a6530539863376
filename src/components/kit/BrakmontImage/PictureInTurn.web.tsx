/** A browser itself loads those in view first. */
export { Picture as PictureInTurn } from '@/platform/picture'
