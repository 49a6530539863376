import {
  getGroupValue,
  selectExperimentConfig,
  selectFfExperimentActive,
  selectFfExperimentName,
  selectFfShortsToggleDefaultOn,
} from '@/config'

export const CONTENT_EXPERIMENT_NAME_PARAM = 'content_exp'
export const CONTENT_EXPERIMENT_VARIANT_PARAM = 'content_exp_var'
export const CURRENT_EXPERIMENT_GROUP_PARAM = 'content_exp_var_current'

export const StoryShortsExperimentGroup = { Shorts: 'Shorts', Classic: 'Classic' } as const

const groupLabel = (shorts: boolean) =>
  shorts ? StoryShortsExperimentGroup.Shorts : StoryShortsExperimentGroup.Classic

let areShortsEnabled = () => false

/** Analytics lies below the store, so the app tells it how to look up whether story shorts are on. */
export function connectAnalyticsState(shortsEnabled: () => boolean) {
  areShortsEnabled = shortsEnabled
}

/** The view that the reader has at this moment. */
export const getActiveStoryShortsGroupLabel = () => groupLabel(areShortsEnabled())

const experimentParams = (name: string, variant: string) => ({
  [CONTENT_EXPERIMENT_NAME_PARAM]: name,
  [CONTENT_EXPERIMENT_VARIANT_PARAM]: variant,
})

/** The running experiment and this install's group in it; both empty when none runs. */
export async function withExperimentAnalytics() {
  const experiment = selectExperimentConfig()
  if (!experiment?.isExperimentRunning) return experimentParams('', '')
  const value = await getGroupValue(experiment.name).catch(() => '')
  return experimentParams(experiment.name, String(value ?? ''))
}

/** The group that the flags assign to everybody, beside the view that the reader has. */
export function getShortsDefaultExperimentAnalyticsParams(): Record<string, string> {
  if (!selectFfExperimentActive()) return {}
  const name = selectFfExperimentName().trim()
  return {
    ...(name && { [CONTENT_EXPERIMENT_NAME_PARAM]: name }),
    [CONTENT_EXPERIMENT_VARIANT_PARAM]: groupLabel(selectFfShortsToggleDefaultOn()),
    [CURRENT_EXPERIMENT_GROUP_PARAM]: getActiveStoryShortsGroupLabel(),
  }
}
