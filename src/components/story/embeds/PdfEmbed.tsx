import { useWindowDimensions, View } from 'react-native'
import { selectBaseSiteUrl } from '@/config'
import { downloadPdf, PdfView } from '@/platform/pdf'
import { EmbedCaption } from './EmbedCaption'
import { generateFullURL } from './siteFile'

/** The text of the first plain `div` of an HTML text, if it ends on the same line. */
export const getPdfDescription = (html: string): string => /<div>(.*)<\/div>/.exec(html)?.[1] ?? ''

const ignoreFailure = () => {}
const handleOnPress = (url: string) => void downloadPdf(url).catch(ignoreFailure)

/** A document of the station's site, to read here or, after a tap, to keep. */
export function PdfEmbed({ dataEmbedFile, captionColor }: { dataEmbedFile: string; captionColor: string }) {
  const { width, height } = useWindowDimensions()
  const url = generateFullURL(selectBaseSiteUrl() ?? '', dataEmbedFile)
  const size = { width: width - 132, height: height / 2 }
  return (
    <View testID="PdfEmbed" style={{ width: size.width, paddingTop: 5 }}>
      <PdfView
        uri={url}
        style={{ ...size, borderWidth: 1, borderColor: 'gray' }}
        onPress={() => handleOnPress(url)}
      />
      <EmbedCaption text={getPdfDescription(dataEmbedFile)} color={captionColor} />
    </View>
  )
}
