import { useState } from 'react'
import { selectBaseSiteUrl } from '@/config'
import { FittedImage } from './FittedImage'
import { generateFullURL } from './siteFile'

/** Weather map from the station's site. Takes no space when the image fails to load. */
export function WeatherMapEmbed({ dataEmbedFile, width }: { dataEmbedFile: string; width: number }) {
  const [hasFailed, setHasFailed] = useState(false)
  const uri = generateFullURL(selectBaseSiteUrl() ?? '', dataEmbedFile)
  if (uri === '' || hasFailed) return null
  return <FittedImage uri={uri} width={width} testID="WeatherMapEmbed" onError={() => setHasFailed(true)} />
}
