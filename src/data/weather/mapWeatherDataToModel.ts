/*
 * Builds the app's weather model from one entry of the service's response. The entry passes
 * through `weatherEntry` first, then the forecast and the driving conditions go to their own
 * mappers. The mapping is asynchronous only because of the video, whose URL gets parameters that
 * depend on a stored id.
 */
import { cleanRawRichText } from '@/lib/richText'
import { fetchPpid } from '../ppid'
import { appendVideoParams } from '../video'
import { mapDrivingConditionsToModel } from './mapDrivingConditionsToModel'
import { mapForecastToModel } from './mapForecastToModel'
import type { IconMapConfig } from './weatherIcons'
import type { WeatherModel, WeatherVideo } from './WeatherModel'
import { weatherEntry, type RemoteVideo, type WeatherEntry } from './WeatherResponse'

export async function mapWeatherDataToModel(
  entry: WeatherEntry,
  iconMapConfig: IconMapConfig,
): Promise<WeatherModel> {
  // If nothing is left of the entry, the model is still created, with an empty list of galleries
  // and undefined in its other fields.
  const { uuid, headline, richText, forecast, video, galleries, drivingConditions } =
    weatherEntry(entry) ?? {}
  return {
    uuid,
    headline,
    htmlText: richText ? cleanRawRichText(richText) : undefined,
    forecast: mapForecastToModel(forecast, iconMapConfig),
    video: await mapVideoToModel(video),
    galleries: galleries ?? [],
    drivingConditions: mapDrivingConditionsToModel(drivingConditions),
  }
}

export async function mapVideoToModel(wrapper?: RemoteVideo): Promise<WeatherVideo | undefined> {
  const clip = wrapper?.video
  if (!clip) return undefined
  const { type, uuid, title, caption, alt, thumbUrl, url, mp4Url } = clip
  // If the id for ads cannot be read, load the weather and its video anyway.
  const ppid = await fetchPpid().catch(() => '')
  // A clip without `url` skips this step. `mp4Url` is passed on without parameters.
  const urlWithAds = url && (await appendVideoParams(url, { ppid }))
  return { type, uuid, title, caption, alt, thumbUrl, url: urlWithAds, mp4Url }
}
