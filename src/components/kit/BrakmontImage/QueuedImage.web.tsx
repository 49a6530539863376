/** Browsers load visible images first by themselves. */
export { PlatformImage as QueuedImage } from '@/platform/image'
