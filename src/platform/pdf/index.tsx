import ReactNativeBlobUtil from 'react-native-blob-util'
import Pdf from 'react-native-pdf'
import { pdfFileName } from './pdfFileName'
import type { DownloadPdf, PdfViewProps } from './types'

export type * from './types'

export const PdfView = ({ uri, style, onPress }: PdfViewProps) => (
  <Pdf source={{ uri, cache: true }} trustAllCerts={false} style={style} onPageSingleTap={onPress} />
)

export const downloadPdf: DownloadPdf = async (url) => {
  await ReactNativeBlobUtil.config({
    fileCache: true,
    appendExt: 'pdf',
    path: `${ReactNativeBlobUtil.fs.dirs.DocumentDir}/${pdfFileName(url)}`,
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      title: url,
      description: 'File downloaded by download manager.',
      mime: 'application/pdf',
    },
  }).fetch('GET', url)
}
