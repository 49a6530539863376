/*
 * Shows a PDF from a story in a bordered box with a caption below. The HTML in `dataEmbedFile`
 * supplies both the document's URL, from its `src`, and the caption, from its `div`. A load error
 * replaces the viewer with a button, and a press on that button mounts a new viewer.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { selectBaseSiteUrl } from '@/config'
import { downloadPdf, PdfView } from '@/platform/pdf'
import { EmbedCaption } from './EmbedCaption'
import { generateFullURL } from './siteFile'

/** Returns the text of the first `div` without attributes, if the `div` ends on the same line. */
export const getPdfDescription = (html: string): string => /<div>(.*)<\/div>/.exec(html)?.[1] ?? ''

const ignoreFailure = () => {}
/**
 * Without the `catch`, a failed download would end as an unhandled promise rejection.
 */
const handleOnPress = (url: string) => void downloadPdf(url).catch(ignoreFailure)

type PdfEmbedProps = { dataEmbedFile: string; width: number; captionColor: string }

/** PDF document from the station's site. A tap downloads the file. */
export function PdfEmbed({ dataEmbedFile, width, captionColor }: PdfEmbedProps) {
  const screen = useWindowDimensions()
  const url = generateFullURL(selectBaseSiteUrl() ?? '', dataEmbedFile)
  // On a screen 400 wide and 800 high, a `width` of 360 gives a box of 268 by 400.
  const size = { width: Math.min(width, screen.width - 132), height: screen.height / 2 }
  const frame = { ...size, borderWidth: 1, borderColor: 'gray' }
  const [hasFailed, setHasFailed] = useState(false)
  const [isReload, setIsReload] = useState(false)
  // React applies both updates in one render, so the new viewer mounts with `isReload` already
  // true. It stays true for later attempts.
  const tryAgain = () => {
    setIsReload(true)
    setHasFailed(false)
  }
  return (
    <View testID="PdfEmbed" style={{ width: size.width, paddingTop: 5 }}>
      {hasFailed ? (
        <Pressable accessibilityRole="button" style={[frame, styles.failure]} onPress={tryAgain}>
          <Text style={[styles.message, { color: captionColor }]}>This document did not load. Try again</Text>
        </Pressable>
      ) : (
        <PdfView
          uri={url}
          style={frame}
          isReload={isReload}
          onPress={() => handleOnPress(url)}
          onError={() => setHasFailed(true)}
        />
      )}
      <EmbedCaption text={getPdfDescription(dataEmbedFile)} color={captionColor} />
    </View>
  )
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', justifyContent: 'center', padding: 20 },
  message: { fontSize: 16, textAlign: 'center' },
})
