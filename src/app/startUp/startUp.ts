import { loadSvg } from '@/components/kit/fileCache'
import {
  selectAppVersion,
  selectBottomNavBarConfig,
  selectCcpaConfig,
  selectCombinedSettingsConfig,
  selectIdfaPlatforms,
  selectSettingIcon,
  selectStationLogoImageUrl,
  selectVersioningConfigIsAppDeprecated,
  selectVersioningConfigMinAppVersion,
} from '@/config'
import { loadExperimentParams } from '@/data/ads'
import { alertsEndpoint } from '@/data/alerts'
import { initialize, publisher } from '@/data/debug'
import { navigationEndpoint } from '@/data/explore'
import { setAppInitComplete } from '@/data/extensions'
import { prefetchFirstStories } from '@/data/feeds'
import {
  ModalTypes,
  setCurrentModalType,
  setModalOnPress,
  setModalVisible,
  type ModalType,
} from '@/data/modal'
import {
  airshipSetUserNotificationsStatus,
  syncNotificationPermissionsFromOS,
  syncNotificationSettingsFromLS,
  topicSubscriptionStatus,
} from '@/data/notifications'
import { fetchPpid, isAdTrackingEnabled, selectPpid, setPpid } from '@/data/ppid'
import { syncReadHistoryFromLocalStorage } from '@/data/readHistory'
import type { RootState } from '@/data/rootReducer'
import { syncSettingsData } from '@/data/settings'
import { applyShortsDefault } from '@/data/shorts'
import type { AppDispatch } from '@/data/store'
import { syncVideoShortsStorage } from '@/data/video'
import { applyWeatherWidgetDefault } from '@/data/weather'
import { wait } from '@/lib/wait'
import { SCREENS } from '@/navigation'
import { advertisingId } from '@/platform/advertisingId'
import { consentService } from '@/platform/consent'
import { crashReporter } from '@/platform/crashReporter'
import { startRecommendations } from '@/platform/recommendations'
import { Screens } from '@/services/analytics'
import type { InitialRouteName } from '../navigation'
import { attempt, attemptWithTimeout } from './attempt'
import { determineInitialScreen } from './determineInitialScreen'
import { initCcpaCheck, initIdfaCheck, shouldShowCcpaModal } from './privacyChecks'
import { initDeprecationCheck, initVersionCheck } from './versionChecks'

const MIN_RESTORE_MS = 3000

/** Restores the reader's push settings. Start-up does not wait for them. */
async function initNotificationsSettings(dispatch: AppDispatch): Promise<void> {
  await attempt(() => dispatch(syncNotificationSettingsFromLS()))
  await attempt(() => dispatch(syncNotificationPermissionsFromOS()))
}

/** Loads the icons of the first screen, which would otherwise appear late. Start-up does not wait for them. */
function preloadIcons() {
  const tabIcons = selectBottomNavBarConfig().flatMap((tab) =>
    Object.values(tab).filter((value) => typeof value === 'string' && value.endsWith('.svg')),
  )
  for (const url of [selectStationLogoImageUrl(), selectSettingIcon(), ...tabIcons])
    loadSvg(url).catch(() => {})
}

/** Restores the data that earlier runs of the app have stored. */
async function restore(dispatch: AppDispatch): Promise<void> {
  const isSubscribed = await attemptWithTimeout(topicSubscriptionStatus)
  void initNotificationsSettings(dispatch)
  await Promise.all([
    attemptWithTimeout(() => dispatch(initialize()).unwrap()),
    attemptWithTimeout(() => dispatch(syncReadHistoryFromLocalStorage()).unwrap()),
    attemptWithTimeout(async () => {
      await dispatch(syncSettingsData(selectCombinedSettingsConfig())).unwrap()
      await dispatch(applyWeatherWidgetDefault())
    }),
    attemptWithTimeout(() => dispatch(syncVideoShortsStorage()).unwrap()),
    attemptWithTimeout(loadExperimentParams),
    attemptWithTimeout(() => dispatch(airshipSetUserNotificationsStatus(isSubscribed === true))),
    wait(MIN_RESTORE_MS),
  ])
}

/** Runs the checks that can keep the reader out of the app. Each check resolves when the reader may continue. */
async function runChecks(
  dispatch: AppDispatch,
  isPrivacyNoticeDue: Promise<boolean | undefined>,
): Promise<void> {
  const showModalByType = (type: ModalType) => () => {
    if (type === ModalTypes.IDFA) crashReporter().log(Screens.IDFA)
    dispatch(setCurrentModalType(type))
    dispatch(setModalVisible(true))
  }
  const storeHandler = (handler: () => void) => dispatch(setModalOnPress(handler))

  await attempt(() =>
    initVersionCheck(
      selectAppVersion(),
      selectVersioningConfigMinAppVersion(),
      showModalByType(ModalTypes.APP_UPGRADE),
    ),
  )
  await attempt(() =>
    initDeprecationCheck(
      selectVersioningConfigIsAppDeprecated(),
      showModalByType(ModalTypes.APP_DEPRECATION),
    ),
  )
  await attempt(() =>
    initCcpaCheck(isPrivacyNoticeDue, selectCcpaConfig(), showModalByType(ModalTypes.CCPA), storeHandler),
  )
  await attempt(() => initIdfaCheck(showModalByType(ModalTypes.IDFA), storeHandler, selectIdfaPlatforms()))
}

/** Collects the ids by which advertisers recognise the reader, as far as the reader allows this. */
async function identifyReader(dispatch: AppDispatch, getState: () => RootState): Promise<void> {
  const [deviceId, ppid] = await Promise.all([
    attemptWithTimeout(advertisingId.getId),
    selectPpid(getState()) || attemptWithTimeout(fetchPpid),
    attemptWithTimeout(() => startRecommendations(publisher)),
  ])
  const aaid = deviceId && isAdTrackingEnabled(deviceId) ? deviceId : undefined
  if (ppid) dispatch(setPpid(ppid))
  consentService.updateIdentities({ aaid, ppid })
}

/**
 * Prepares the app while the splash screen is visible, and chooses the first screen. Skips steps that fail. Never
 * resolves if the app must be updated or its window closes.
 */
export const startUp =
  (chooseFirstScreen: (name: InitialRouteName) => void, isWindowOpen: () => boolean) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    // Never resolves after the window has closed, so that this run does not disturb the start-up of the next window.
    const whileWindowOpen = async <T>(step: Promise<T>): Promise<T> => {
      const result = await step
      return isWindowOpen() ? result : new Promise<never>(() => {})
    }

    await attempt(preloadIcons)
    await attempt(() => prefetchFirstStories(getState()))
    // Start this request early, because it may need the reader's location from the network.
    const isPrivacyNoticeDue = whileWindowOpen(
      attemptWithTimeout(() => shouldShowCcpaModal(selectCcpaConfig())),
    )
    await whileWindowOpen(restore(dispatch))

    void dispatch(navigationEndpoint.util.prefetch('getNavigation', undefined, {}))
    void dispatch(alertsEndpoint.util.prefetch('getAlerts', undefined, {}))

    await whileWindowOpen(runChecks(dispatch, isPrivacyNoticeDue))
    const [firstScreen] = await Promise.all([
      attemptWithTimeout(determineInitialScreen),
      // Apply this default before the first screen appears, so that the reader does not see the screen change.
      attemptWithTimeout(() => dispatch(applyShortsDefault())),
    ])
    chooseFirstScreen(firstScreen ?? SCREENS.MAIN)
    await whileWindowOpen(identifyReader(dispatch, getState))

    dispatch(setModalVisible(false))
    dispatch(setAppInitComplete(true))
  }
