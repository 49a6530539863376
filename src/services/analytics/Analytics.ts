import { analyticsSdk, type AnalyticsParams } from '@/platform/analytics'
import { getShortsDefaultExperimentAnalyticsParams, withExperimentAnalytics } from './experiments'
import { normalizeScreenClassPath } from './screenClass'

/** The reader's choices, as reported by the consent service. */
export type ConsentUpdate = { purposes?: Record<string, unknown> | null }

/** Ignores errors, because a failure of analytics must not affect the reader. */
const swallow = () => {}

/** All events and reader properties are sent to the analytics SDK through this class. */
export class Analytics {
  private readerChanges = 0

  /**
   * Identifies the reader by the account id, or removes the last reader's id. If calls overlap, the latest one wins.
   */
  async setReader(userId: string | undefined, isLoggedIn: boolean): Promise<void> {
    const change = ++this.readerChanges
    await this.setUserId(userId)
    if (change === this.readerChanges) await this.setUserProperty('user_id_2', userId)
    if (change === this.readerChanges) await this.setUserProperty('logged_in', String(isLoggedIn))
  }

  async setUserId(id: string | null | undefined): Promise<void> {
    await analyticsSdk.setUserId(id ?? null).catch(swallow)
  }

  async setUserProperty(name: string, value: string | null | undefined): Promise<void> {
    await analyticsSdk.setUserProperty(name, value ?? null).catch(swallow)
  }

  /** Adds the running experiments to an event and sends it. Values in `extra` override those in `params`. */
  async logEvent(name: string, params: AnalyticsParams, extra: AnalyticsParams = {}): Promise<void> {
    const { station } = params
    const { screen_class: screenClass, ...others } = extra
    const screenPath = screenClass == null ? undefined : normalizeScreenClassPath(String(screenClass))
    const event: AnalyticsParams = {
      ...params,
      ...(station && { station: String(station).toUpperCase() }),
      ...(await withExperimentAnalytics()),
      ...getShortsDefaultExperimentAnalyticsParams(),
      ...others,
      ...(screenPath && { screen_class: screenPath }),
      service: 'Android App',
      site_type: 'NEWS',
    }
    await analyticsSdk.logEvent(name, event).catch(swallow)
  }

  /** Ignores an update unless it contains the reader's choice for each of the three purposes. */
  async setConsent({ purposes }: ConsentUpdate): Promise<void> {
    const { analytics, targeted_advertising: advertising, essential_services: essential } = purposes ?? {}
    if (typeof analytics !== 'boolean' || typeof advertising !== 'boolean' || typeof essential !== 'boolean')
      return
    await analyticsSdk.setCollectionEnabled(analytics).catch(swallow)
    await analyticsSdk
      .setConsent({
        analytics_storage: analytics,
        ad_storage: advertising,
        ad_user_data: advertising,
        ad_personalization: advertising,
      })
      .catch(swallow)
  }
}

const analytics = new Analytics()

export const getAnalytics4 = () => analytics
