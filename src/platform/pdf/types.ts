import type { ImageStyle } from 'react-native'

export type PdfViewProps = {
  uri: string
  style: Pick<ImageStyle, 'width' | 'height' | 'borderWidth' | 'borderColor'>
  /** Leaves out what the phone has kept: that may be the sign-in page of a Wi-Fi. */
  isReload: boolean
  /** A tap on a page; a drag scrolls. */
  onPress: () => void
  onError: () => void
}

/** Lets the system save the document, and show how far it is. Rejects when that fails. */
export type DownloadPdf = (url: string) => Promise<void>
