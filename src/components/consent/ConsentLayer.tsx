import { selectFfEnableKetch } from '@/config'
import { selectAppInitComplete, selectHasRenderedSplashAd } from '@/data/extensions'
import { useAppSelector } from '@/data/hooks'
import { ConsentForm } from './ConsentForm'

/** Shows the consent form after the app's start and the splash ad, so that the first stories load before the form. */
export function ConsentLayer() {
  const asksForConsent = useAppSelector(selectFfEnableKetch)
  const hasStarted = useAppSelector(selectAppInitComplete)
  const isSplashOver = useAppSelector(selectHasRenderedSplashAd)
  return asksForConsent && hasStarted && isSplashOver && <ConsentForm />
}
