import { defaultRemoteConfig } from '@/config'

/**
 * Links to the comment service's legal pages. They always come from the app's defaults, never from the remote
 * configuration.
 */
export const selectOpenWebTCLinks = () => defaultRemoteConfig.openWebTC
