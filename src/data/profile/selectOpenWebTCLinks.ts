import { defaultRemoteConfig } from '@/config'

/** The comment service's legal pages; these links are always the app's own, never served ones. */
export const selectOpenWebTCLinks = () => defaultRemoteConfig.openWebTC
