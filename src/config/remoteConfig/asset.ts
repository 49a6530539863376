import { hosts } from '@stations/hosts'

/** The address of a file at the asset host; `path` starts with "/". */
export const asset = (path: string) => `${hosts.assets}${path}`
