import { analyticsSdk, type AnalyticsParams } from '@/platform/analytics'
import { getShortsDefaultExperimentAnalyticsParams, withExperimentAnalytics } from './experiments'
import { normalizeScreenClassPath } from './screenClass'

/** What the reader allows, as the consent service tells it. */
export type ConsentUpdate = { purposes?: Record<string, unknown> | null }

/** A failure of analytics never reaches the reader. */
const swallow = () => {}

/** The one way to the analytics SDK. */
export class Analytics {
  private readerChanges = 0

  /** Lets analytics know the reader by the account, or forget the last one. The latest call holds. */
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

  /** Sends the event, completed with the experiments that run. `extra` wins over `params`. */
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

  /** Takes effect only when the update answers for all three purposes. */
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
