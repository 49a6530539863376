import type { ImageStyle } from 'react-native'

export type PdfViewProps = {
  uri: string
  style: Pick<ImageStyle, 'width' | 'height' | 'borderWidth' | 'borderColor'>
  /** A tap on a page; a drag scrolls. */
  onPress: () => void
}

/** Lets the system save the document, and show how far it is. Rejects when that fails. */
export type DownloadPdf = (url: string) => Promise<void>
