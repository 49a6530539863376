/** `percentage` is the group's share of all installations. `value` identifies the group in the analytics. */
export type ExperimentGroup = { name: string; percentage: number; value: unknown }

export type ExperimentConfig = { isExperimentRunning: boolean; name: string; groups: ExperimentGroup[] }

const experimentConfig: ExperimentConfig = {
  isExperimentRunning: true,
  name: 'cancelButtonColor',
  groups: [
    { name: 'group-a', percentage: 33, value: 'red' },
    { name: 'group-b', percentage: 33, value: 'green' },
    { name: 'group-c', percentage: 34, value: 'blue' },
  ],
}

export const experiments = {
  /**
   * Experiment that divides the installations into groups. With the name "weatherWidgetExperiment" and the values
   * "true" and "false", it replaces `defaultShowWeatherWidget`. Other experiments only appear in analytics and ad
   * requests.
   */
  experimentConfig,
  /** In the analytics, this name replaces the one in `experimentConfig` while `ffExperimentActive` is on. */
  ffExperimentName: '',
}
