/*
 * Requests the program guide through a client created for each call and turns both possible result
 * forms into `WatchShowtime` entries. In mock mode, the debug state supplies the response, which
 * still goes through the same mapping.
 */
import {
  constructDomainName,
  selectEnableWatchV2,
  selectPropertyConfigId,
  selectPropertyConfigSiteSlug,
  selectSiteSlug,
  selectStationDisplayName,
  selectStationUUID,
} from '@/config'
import { selectWatchShowtimes, selectWatchSource, selectWatchTeaserResponseCode, SOURCE } from '../debug'
import { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import { requestShowtimes } from './requests'
import type { WatchShowtime } from './types'

/**
 * Loads the station's schedule. While `ffEnableWatchV2` is off, it contains only the live news, named after the station.
 */
export async function fetchWatchShowtimesV2(state: RootState): Promise<WatchShowtime[]> {
  const client = new HttpClient()
  // This must come before the request. The mocked data has to be a raw program guide, because
  // `requestShowtimes` parses it like a real response.
  if (selectWatchSource(state) === SOURCE.MOCK) {
    client.toggleMockMode()
    client.setMockResponse({
      status: selectWatchTeaserResponseCode(state),
      data: selectWatchShowtimes(state) ?? (await import('@/mocks/watch')).MOCK_WATCH_SHOWTIMES_RESPONSE,
    })
  }
  const { showtimes } = await requestShowtimes(client, {
    baseUrl: constructDomainName(selectSiteSlug() ?? selectPropertyConfigSiteSlug()),
    stationUUID: selectStationUUID(),
    ffEnableWatchV2: selectEnableWatchV2(),
    stationDisplayName: selectStationDisplayName(),
  })
  const title = `${selectStationDisplayName() ?? selectPropertyConfigId()} News`
  // Strings come from the mapper used while the flag is off. It has already removed shows that
  // aren't live, so `isLive: true` holds.
  return showtimes.map((entry) =>
    typeof entry === 'string' ? { startTime: entry, isLive: true, title } : entry,
  )
}
