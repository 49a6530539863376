import { selectPropertyConfigId } from '@/config'
import { stored } from '../stored'

/** The stations whose pushes came from another provider before. */
const MIGRATING_STATIONS = ['KQJX', 'KVQX', 'KWZQ', 'KPAL']

const isMigrating = () => MIGRATING_STATIONS.includes(selectPropertyConfigId())

export const isPushMigrationDue = async () =>
  isMigrating() && !(await stored.TABOOLA_TO_AIRSHIP_PUSH_MIGRATION.get())

/** What the earlier provider held counts no longer: it has been taken over, or the reader has chosen anew. */
export async function endPushMigration() {
  if (isMigrating()) await stored.TABOOLA_TO_AIRSHIP_PUSH_MIGRATION.set(true)
}
