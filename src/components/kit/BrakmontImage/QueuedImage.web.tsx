/** Browsers already load visible images first, so images need no queue here. */
export { PlatformImage as QueuedImage } from '@/platform/image'
