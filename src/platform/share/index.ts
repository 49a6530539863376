import { Share } from 'react-native'
import type { OpenShareSheet } from './types'

/** Android's share sheet has no field for a URL, so the message contains the URL. */
export const openShareSheet: OpenShareSheet = async ({ url, subject, message }) => {
  const { action } = await Share.share(
    { title: subject, message: `${message}\n${url}` },
    { dialogTitle: subject },
  )
  return { isShared: action === Share.sharedAction }
}
