import { useState } from 'react'
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native'
import ReactNativeBlobUtil from 'react-native-blob-util'
import Pdf from 'react-native-pdf'
import { toNetworkUrl } from '../networkUrl'
import { pdfFileName } from './pdfFileName'
import type { DownloadPdf, PdfViewProps } from './types'

export type * from './types'

export function PdfView({ uri, style, isReload, onPress, onError }: PdfViewProps) {
  const [pageCount, setPageCount] = useState(0)
  return (
    // `Pdf` draws a border twice and cuts off its right side, so the border belongs to this view.
    <View style={style}>
      <Pdf
        source={{ uri: toNetworkUrl(uri), cache: !isReload }}
        trustAllCerts={false}
        style={styles.document}
        // The default indicator is black text, which is unreadable in dark mode.
        renderActivityIndicator={() => <ActivityIndicator color="gray" />}
        onLoadComplete={setPageCount}
        // Handle drags in documents with several pages. Otherwise the surrounding scroll view would handle them, and
        // the reader could never reach the second page.
        onStartShouldSetResponder={() => pageCount > 1}
        onResponderGrant={() => true}
        onPageSingleTap={onPress}
        onError={onError}
      />
    </View>
  )
}

const styles = StyleSheet.create({ document: { flex: 1 } })

/**
 * The system's downloads folder is `LegacyDownloadDir`. Before Android 10, writing there requires a permission for all
 * files, so the app uses its own folder, `DownloadDir`.
 */
function downloadsFolder() {
  const { LegacyDownloadDir, DownloadDir } = ReactNativeBlobUtil.fs.dirs
  return Number(Platform.Version) >= 29 ? LegacyDownloadDir : DownloadDir
}

export const downloadPdf: DownloadPdf = async (url) => {
  await ReactNativeBlobUtil.config({
    addAndroidDownloads: {
      useDownloadManager: true,
      path: `${downloadsFolder()}/${pdfFileName(url)}`,
      notification: true,
      title: url,
      description: 'File downloaded by download manager.',
      mime: 'application/pdf',
    },
  }).fetch('GET', toNetworkUrl(url))
}
