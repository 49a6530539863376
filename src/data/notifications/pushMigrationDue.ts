import { selectPropertyConfigId } from '@/config'
import { stored } from '../stored'

/** Stations that had another push provider before. */
const MIGRATING_STATIONS = ['KQJX', 'KVQX', 'KWZQ', 'KPAL']

const isMigrating = () => MIGRATING_STATIONS.includes(selectPropertyConfigId())

export const isPushMigrationDue = async () =>
  isMigrating() && !(await stored.TABOOLA_TO_AIRSHIP_PUSH_MIGRATION.get())

/** Call this when the old provider's setting has been taken over, or when the reader has made a new choice. */
export async function endPushMigration() {
  if (isMigrating()) await stored.TABOOLA_TO_AIRSHIP_PUSH_MIGRATION.set(true)
}
