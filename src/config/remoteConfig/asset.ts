import { hosts } from '@stations/hosts'

/** URL of a file on the asset host. `path` starts with "/". */
export const asset = (path: string) => `${hosts.assets}${path}`
