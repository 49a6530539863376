import { hosts } from '@stations/hosts'
import { selectBundleId } from '@/config'
import { localAddress } from '@/platform/localServices/localAddress'

/** The script of the video service's player. Frames of the browser build cannot ask the service worker for it. */
export const playerApi = () => localAddress(`${hosts.youTube}/iframe_api`)

/**
 * The address of pages with that player. The service plays nothing for an app that does not name itself with its
 * id in this form, or that claims to be the service's own site.
 */
export const playerPageAddress = () => `https://${selectBundleId().toLowerCase()}`
