import { flag, needed, nullable, oneOf, recordOf, tableOf } from '@/lib/kinds'
import { hosts } from '@stations/hosts'

type ConsentPage = {
  organizationCode: string
  propertyCode: string
  /** Shows the form also to readers who have answered; else the service only asks whom it has to. */
  opensForm: boolean
}

/** The page in which the service's tag runs: transparent, but for what the tag draws. */
export const consentPage = ({ organizationCode, propertyCode, opensForm }: ConsentPage) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Your privacy choices</title>
<body>
<script>
  window.semaphore = []
  window.ketch = function () { semaphore.push(arguments) }
  function tell(event, consent) { ReactNativeWebView.postMessage(JSON.stringify({ event: event, consent: consent })) }
  ketch('on', 'consent', function (consent) { tell('consent', consent) })
  ketch('on', 'willShowExperience', function () { tell('shown') })
  ketch('on', 'hideExperience', function (reason) { tell(reason === 'willNotShow' ? 'settled' : 'hidden') })
  // Where no law wants consent, the tag tells nothing.
  ketch('getConfig', function (config) { if (!config.purposes || !config.purposes.length) tell('settled') })
  ${opensForm ? `ketch('showPreferences')` : ''}
  // A banner leaves room, through which the app is seen: who touches that wants to go on.
  addEventListener('click', function (event) { if (event.target === document.documentElement) tell('left') })
</script>
<script async src="${hosts.consent}/web/v3/config/${organizationCode}/${propertyCode}/boot.js" onerror="tell('failed')"></script>`

const consentMessage = recordOf({
  /** Settled: there is nothing to ask. Left: the reader has gone on without an answer. */
  event: needed(oneOf('consent', 'settled', 'shown', 'hidden', 'left', 'failed')),
  /** What the reader allows; a purpose is missing until it has been asked about. */
  consent: recordOf({ purposes: nullable(tableOf(flag)) }),
})

/** Nothing for what the tag says on its own. */
export function readConsentMessage(data: string) {
  try {
    return consentMessage(JSON.parse(data))
  } catch {
    return undefined
  }
}
