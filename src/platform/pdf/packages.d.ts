// Types for the parts of `react-native-pdf` and `react-native-blob-util` that the app uses.
declare module 'react-native-pdf' {
  import type { ComponentType, ReactElement } from 'react'
  import type { StyleProp, ViewStyle } from 'react-native'

  const Pdf: ComponentType<{
    source: { uri: string; cache?: boolean }
    trustAllCerts?: boolean
    style?: StyleProp<ViewStyle>
    renderActivityIndicator?: (progress: number) => ReactElement
    onLoadComplete?: (pageCount: number) => void
    onStartShouldSetResponder?: () => boolean
    /** Return true to keep surrounding views from taking over the drag. */
    onResponderGrant?: () => boolean
    onPageSingleTap?: (page: number) => void
    onError?: (error: unknown) => void
  }>
  export default Pdf
}

declare module 'react-native-blob-util' {
  type DownloadOptions = {
    addAndroidDownloads: {
      useDownloadManager: boolean
      path: string
      notification: boolean
      title: string
      description: string
      mime: string
    }
  }
  const ReactNativeBlobUtil: {
    fs: { dirs: { LegacyDownloadDir: string; DownloadDir: string } }
    config(options: DownloadOptions): { fetch(method: 'GET', url: string): Promise<unknown> }
  }
  export default ReactNativeBlobUtil
}
