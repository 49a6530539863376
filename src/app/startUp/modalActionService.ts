import { ActionType, BLOCKING_ACTIONS, type PromptAction } from '@/config'
import { ERRORS } from '@/lib/errors'
import { advertisingId } from '@/platform/advertisingId'
import { reportError } from '@/platform/crashReporter'
import { openUrl } from '@/platform/openUrl'
import { ccpaModalSeen } from './privacyChecks'

const open = async (url: string) => {
  if (url) await openUrl(url)
}

/**
 * What each button does before start-up continues. Other buttons only let start-up continue, except `BLOCKING_ACTIONS`,
 * which only open their URL.
 */
const steps: Partial<Record<ActionType, (url: string) => Promise<void>[]>> = {
  [ActionType.CCPA_MANAGE]: (url) => [open(url), ccpaModalSeen()],
  [ActionType.CCPA_DISMISS]: () => [ccpaModalSeen()],
  [ActionType.IDFA]: () => [advertisingId.requestPermission()],
}

/** Returns the press handler for the buttons of a blocking modal. `handler` lets start-up continue. */
export const modalActionService =
  (handler: (() => void) | null) =>
  async ({ type, url }: PromptAction): Promise<void> => {
    const isBlocking = BLOCKING_ACTIONS.includes(type)
    const outcomes = await Promise.allSettled(isBlocking ? [open(url)] : (steps[type]?.(url) ?? []))
    for (const outcome of outcomes) {
      if (outcome.status === 'rejected') reportError(outcome.reason, ERRORS.APP_LEVEL)
    }
    if (!isBlocking) handler?.()
  }
