import { useState } from 'react'
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native'
import ReactNativeBlobUtil from 'react-native-blob-util'
import Pdf from 'react-native-pdf'
import { networkAddress } from '../networkAddress'
import { pdfFileName } from './pdfFileName'
import type { DownloadPdf, PdfViewProps } from './types'

export type * from './types'

export function PdfView({ uri, style, isReload, onPress, onError }: PdfViewProps) {
  const [pageCount, setPageCount] = useState(0)
  return (
    // The package draws a border twice, and cuts off the right one.
    <View style={style}>
      <Pdf
        source={{ uri: networkAddress(uri), cache: !isReload }}
        trustAllCerts={false}
        style={styles.document}
        // Its own is a black text, which nobody could read in dark mode.
        renderActivityIndicator={() => <ActivityIndicator color="gray" />}
        onLoadComplete={setPageCount}
        // Else what scrolls around the document takes each drag, and nobody gets to its second page.
        onStartShouldSetResponder={() => pageCount > 1}
        onResponderGrant={() => true}
        onPageSingleTap={onPress}
        onError={onError}
      />
    </View>
  )
}

const styles = StyleSheet.create({ document: { flex: 1 } })

/** The phone's own downloads. Before Android 10 only an app that may write everywhere could save there. */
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
  }).fetch('GET', networkAddress(url))
}
