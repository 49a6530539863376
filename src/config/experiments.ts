import { LocalStorageWrapper } from '@/platform/keyValueStore'
import type { ExperimentConfig, ExperimentGroup } from './remoteConfig/experiments'
import { selectExperimentConfig } from './selectors'

const keyOf = (experimentName: string) => `experiment_${experimentName}`

/** Name of the group to which this installation is assigned. */
export async function getExperimentValue(experimentName: string): Promise<string | undefined> {
  const groupName = await LocalStorageWrapper.get(keyOf(experimentName))
  return typeof groupName === 'string' ? groupName : undefined
}

export const setExperimentValue = (experimentName: string, groupName: string): Promise<void> =>
  LocalStorageWrapper.set({ [keyOf(experimentName)]: groupName })

function drawGroup(groups: ExperimentGroup[] = []): ExperimentGroup | undefined {
  const draw = Math.random() * 100
  let sum = 0
  return groups.find(({ percentage }) => draw < (sum += percentage)) ?? groups.at(-1)
}

async function assignGroup({ name, groups }: ExperimentConfig): Promise<ExperimentGroup | undefined> {
  const stored = await getExperimentValue(name)
  const assigned = groups?.find((group) => group.name === stored)
  if (assigned) return assigned
  const drawn = drawGroup(groups)
  if (drawn) await setExperimentValue(name, drawn.name)
  return drawn
}

const assignments = new Map<string, Promise<ExperimentGroup | undefined>>()

/** Value of this installation's group. Undefined unless the given experiment is running. */
export async function getGroupValue(experimentName: string): Promise<unknown> {
  const experiment = selectExperimentConfig()
  if (!experiment?.isExperimentRunning || experiment.name !== experimentName) return undefined
  // Concurrent calls share one assignment, so that all of them get the group that is stored.
  const assignment =
    assignments.get(experimentName) ??
    assignGroup(experiment).finally(() => assignments.delete(experimentName))
  assignments.set(experimentName, assignment)
  return (await assignment)?.value
}
