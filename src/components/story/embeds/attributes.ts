import { storyImageUrl } from '@/data/story'
import { ERRORS } from '@/lib/errors'
import { extractFilenameAndRenderingType } from '@/lib/imageService'
import { words } from '@/lib/kinds'
import { decodeText } from '@/lib/urls'
import { reportError } from '@/platform/crashReporter'

/** The attributes of an embed's element; most of their texts are percent-encoded. */
export type EmbedAttributes = Record<string, string | undefined>

/** The picture behind an image-service address, at a width; empty when the address names none. */
export function resizedPicture(address: string | undefined, media2Url: string, width: number): string {
  const { filename, useNewRendering } = extractFilenameAndRenderingType(address ?? '')
  return filename && storyImageUrl(media2Url, { large16x9Filename: filename, useNewRendering }, width)
}

/** The picture of a broadcast, from the record of all its sizes; a broadcast without one runs all the same. */
export function livePicture(renditions: string | undefined, apiImageHost: string): string {
  try {
    const url = words(JSON.parse(decodeText(renditions)).medium16x9.url)
    if (!url) throw new Error('The broadcast has no picture')
    return apiImageHost + url
  } catch (caught) {
    reportError(caught, ERRORS.LIVE_THUMBNAIL)
    return ''
  }
}
