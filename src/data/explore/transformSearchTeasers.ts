/*
 * Maps search results from the service's format to the `Teaser` model of the lists. Each result
 * goes through `mapSearchResponseToModel`, which picks one picture, and `buildImageName` turns the
 * path of that picture into a URL. The order of the results is kept, and each one becomes a small
 * card.
 */
import { selectStationLogoImageUrl } from '@/config'
import { decodeHtmlEntities } from '@/lib/decodeHtmlEntities'
import { extractFilenameAndRenderingType, generateImageServicePath } from '@/lib/imageService'
import { CardSize, TeaserType, type RemoteTeaser, type Teaser } from '../feeds/Teaser'

export const transformSearchTeasers = (
  imageBaseUrl: string,
  placeholderUrl: string,
  results: RemoteTeaser[],
) => results.map((result) => mapSearchResponseToModel(result, imageBaseUrl, placeholderUrl))

export function mapSearchResponseToModel(
  result: RemoteTeaser,
  imageBaseUrl: string,
  placeholderUrl: string,
): Teaser {
  // `||` skips empty strings as well as null: with an empty `large1x1Url` and a null
  // `medium1x1Url`, the choice falls to `large16x9Url`. Square pictures come first because the
  // card's image is square.
  const picture =
    result.large1x1Url ||
    result.medium1x1Url ||
    result.large16x9Url ||
    result.jumbo16x9Url ||
    result.jumbo36x25Url ||
    result.large36x25Url ||
    result.medium16x9Url ||
    result.medium36x25Url ||
    result.heroImageUrl ||
    selectStationLogoImageUrl()
  return {
    teaserType: TeaserType.Teaser,
    cardSize: CardSize.SMALL,
    sectionTitle: result.sectionName ?? undefined,
    image: buildImageName(picture, imageBaseUrl, placeholderUrl),
    title: decodeHtmlEntities(result.title),
    uuid: result.uuid,
    storyUuid: result.storyUuid,
    sponsored: result.sponsored,
    teaserStatus: result.teaserStatus,
    publishedDate: result.publishedDate,
    updatedDate: result.updatedDate,
    publishedDateISO8601: result.publishedDateISO8601,
    updatedDateISO8601: result.updatedDateISO8601,
    url: result.url,
    categories: result.categories,
    summary: decodeHtmlEntities(result.summary),
    videoUrl: result.videoUrl,
    hasGallery: result.hasGallery,
  }
}

/** Converts an image path of any format to the URL of the small square image. */
export function buildImageName(path: string, imageBaseUrl: string, placeholderUrl: string): string {
  const file = extractFilenameAndRenderingType(path)
  if (!file.filename) return placeholderUrl
  // `width` and `dimensions` stand after the spread, so they override fields of the same name in
  // `file`.
  return imageBaseUrl + generateImageServicePath({ ...file, width: 90, dimensions: '1x1' })
}
