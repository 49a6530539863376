import { selectPropertyConfigId } from '@/config'
import { stored } from '../stored'

/** Stations that have changed their push provider. */
const MIGRATING_STATIONS = ['KQJX', 'KVQX', 'KWZQ', 'KPAL']

const isMigrating = () => MIGRATING_STATIONS.includes(selectPropertyConfigId())

export const isPushMigrationDue = async () =>
  isMigrating() && !(await stored.TABOOLA_TO_AIRSHIP_PUSH_MIGRATION.get())

/** Marks the migration as done. Call this also when the reader turns notifications on or off, to keep that choice. */
export async function endPushMigration() {
  if (isMigrating()) await stored.TABOOLA_TO_AIRSHIP_PUSH_MIGRATION.set(true)
}
