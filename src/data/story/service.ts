import { encodeText } from '@/lib/urls'
import { SOURCE } from '../debug'
import { HttpClient } from '../http'
import { mapStoryDataToModel } from './mapStoryDataToModel'
import type { Story } from './Story'

/** Fetches a story by its uuid or slug. The last three arguments describe how the reader reached the story. */
export async function service(
  baseUrl: string,
  id: string,
  source: SOURCE = SOURCE.NETWORK,
  siteUrl: string,
  section?: string,
  siteSlug?: string,
  url?: string,
): Promise<Story> {
  if (source === SOURCE.MOCK) return mapStoryDataToModel((await import('@/mocks/story')).mockStory, siteUrl)
  const { data } = await new HttpClient().fetchV2<{ data?: unknown[] }>({
    url: `${baseUrl}/story/${encodeText(id)}`,
  })
  return mapStoryDataToModel(data?.[0], siteUrl, section, siteSlug, url)
}
