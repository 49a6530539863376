import type { ImageStyle } from 'react-native'

export type PdfViewProps = {
  uri: string
  style: Pick<ImageStyle, 'width' | 'height' | 'borderWidth' | 'borderColor'>
  /** Downloads the document again, because the cached file may be the login page of a Wi-Fi network. */
  isReload: boolean
  onPress: () => void
  onError: () => void
}

/** Downloads the document through the system, which shows the progress. Rejects when the download fails. */
export type DownloadPdf = (url: string) => Promise<void>
