import { hosts } from '@stations/hosts'
import { localAddress } from '@/platform/localServices/localAddress'

/** The script of the video service's player. Frames of the browser build cannot ask the service worker for it. */
export const playerApi = () => localAddress(`${hosts.youTube}/iframe_api`)
