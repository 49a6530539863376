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

/**
 * Sets the function that returns whether story shorts are enabled. Analytics can't import the store, because the
 * store's modules import analytics.
 */
export function connectAnalyticsState(shortsEnabled: () => boolean) {
  areShortsEnabled = shortsEnabled
}

/** Returns "Shorts" while the reader sees the news as story shorts, otherwise "Classic". */
export const getActiveStoryShortsGroupLabel = () => groupLabel(areShortsEnabled())

const experimentParams = (name: string, variant: string) => ({
  [CONTENT_EXPERIMENT_NAME_PARAM]: name,
  [CONTENT_EXPERIMENT_VARIANT_PARAM]: variant,
})

/**
 * Event parameters with the running experiment and the value of this installation's group. Both are empty if no
 * experiment is running.
 */
export async function withExperimentAnalytics() {
  const experiment = selectExperimentConfig()
  if (!experiment?.isExperimentRunning) return experimentParams('', '')
  const value = await getGroupValue(experiment.name).catch(() => '')
  return experimentParams(experiment.name, String(value ?? ''))
}

/**
 * Event parameters for the experiment with story shorts. They contain the default view of the news and the view that
 * the reader currently uses, each as "Shorts" or "Classic".
 */
export function getShortsDefaultExperimentAnalyticsParams(): Record<string, string> {
  if (!selectFfExperimentActive()) return {}
  const name = selectFfExperimentName().trim()
  return {
    ...(name && { [CONTENT_EXPERIMENT_NAME_PARAM]: name }),
    [CONTENT_EXPERIMENT_VARIANT_PARAM]: groupLabel(selectFfShortsToggleDefaultOn()),
    [CURRENT_EXPERIMENT_GROUP_PARAM]: getActiveStoryShortsGroupLabel(),
  }
}
