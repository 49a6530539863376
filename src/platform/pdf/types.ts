import type { ImageStyle } from 'react-native'

export type PdfViewProps = {
  uri: string
  style: Pick<ImageStyle, 'width' | 'height' | 'borderWidth' | 'borderColor'>
  /** Skips the cached file, which may be the login page of a Wi-Fi network. */
  isReload: boolean
  /** Called for a tap on a page. Drags scroll the document. */
  onPress: () => void
  onError: () => void
}

/** Downloads the document through the system, which shows the progress. Rejects when the download fails. */
export type DownloadPdf = (url: string) => Promise<void>
