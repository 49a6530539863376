import { boolean, required, nullable, oneOf, recordOf, dictionaryOf } from '@/lib/parsers'
import { hosts } from '@stations/hosts'

type ConsentPage = {
  organizationCode: string
  propertyCode: string
  /** Always shows the consent form. Otherwise the consent service only shows it to readers who still have to answer. */
  opensForm: boolean
}

/**
 * HTML page that runs the consent service's script, the "tag". The page is transparent except for the form or banner
 * that the tag shows.
 */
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
  // Where no law requires consent, the tag sends no event.
  ketch('getConfig', function (config) { if (!config.purposes || !config.purposes.length) tell('settled') })
  ${opensForm ? `ketch('showPreferences')` : ''}
  // A banner covers only a part of the app. A tap beside the banner means that the reader wants to continue.
  addEventListener('click', function (event) { if (event.target === document.documentElement) tell('left') })
</script>
<script async src="${hosts.consent}/web/v3/config/${organizationCode}/${propertyCode}/boot.js" onerror="tell('failed')"></script>`

const consentMessage = recordOf({
  /** "settled": the service has no question for the reader. "left": the reader has continued without answering. */
  event: required(oneOf('consent', 'settled', 'shown', 'hidden', 'left', 'failed')),
  /** Whether the reader allows each purpose. A purpose is missing until the reader has been asked about it. */
  consent: recordOf({ purposes: nullable(dictionaryOf(boolean)) }),
})

/** Returns undefined for messages that the consent service's script posts for its own use. */
export function readConsentMessage(data: string) {
  try {
    return consentMessage(JSON.parse(data))
  } catch {
    return undefined
  }
}
