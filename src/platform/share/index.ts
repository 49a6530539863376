import { Share } from 'react-native'
import type { OpenShareSheet } from './types'

/** The sheet takes no address of its own here, so that the message carries it. */
export const openShareSheet: OpenShareSheet = async ({ url, subject, message }) => {
  const { action } = await Share.share(
    { title: subject, message: `${message}\n${url}` },
    { dialogTitle: subject },
  )
  return { isShared: action === Share.sharedAction }
}
