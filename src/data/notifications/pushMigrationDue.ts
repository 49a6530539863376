import { selectPropertyConfigId } from '@/config'
import { stored } from '../stored'

/** Stations that have changed their push provider. */
const MIGRATING_STATIONS = ['KQJX', 'KVQX', 'KWZQ', 'KPAL']

const isMigrating = () => MIGRATING_STATIONS.includes(selectPropertyConfigId())

export const isPushMigrationDue = async () =>
  isMigrating() && !(await stored.TABOOLA_TO_AIRSHIP_PUSH_MIGRATION.get())

/** Call this when the old push provider's setting has been migrated, or when the reader has made a new choice. */
export async function endPushMigration() {
  if (isMigrating()) await stored.TABOOLA_TO_AIRSHIP_PUSH_MIGRATION.set(true)
}
