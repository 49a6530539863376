import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { simulator } from '../simulator.web'
import { pdfFileName } from './pdfFileName'
import type { DownloadPdf, PdfViewProps } from './types'

export type * from './types'

async function fetchPdf(url: string): Promise<string> {
  const response = await fetch(new URL(url))
  if (!response.ok) throw new Error(`The server answered ${response.status}`)
  return URL.createObjectURL(new Blob([await response.blob()], { type: 'application/pdf' }))
}

/** Shows the document in the browser's own viewer, under a layer that handles the taps. */
export function PdfView({ uri, style, onPress, onError }: PdfViewProps) {
  const [file, setFile] = useState<string>()
  const fail = useEffectEvent(onError)
  useEffect(() => {
    let isGone = false
    const loading = fetchPdf(uri)
    loading.then(
      (fileUrl) => !isGone && setFile(fileUrl),
      () => !isGone && fail(),
    )
    return () => {
      isGone = true
      loading.then(URL.revokeObjectURL).catch(() => {})
    }
  }, [uri])

  return (
    <View style={style}>
      {file && <iframe title="Document" src={`${file}#toolbar=0&navpanes=0&view=FitH`} style={frame} />}
      <Pressable
        style={StyleSheet.absoluteFill}
        accessibilityRole="button"
        accessibilityLabel="Download"
        onPress={onPress}
      />
    </View>
  )
}

const frame = { border: 0, width: '100%', height: '100%' }

export const downloadPdf: DownloadPdf = async (url) => {
  const link = document.createElement('a')
  link.href = await fetchPdf(url)
  link.download = pdfFileName(url)
  link.click()
  URL.revokeObjectURL(link.href)
  simulator.record('downloads', url)
}
