import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite'

/** A SQLite file on the device; in the browser it lies in the page's own storage. */
export type Database = Pick<SQLiteDatabase, 'execAsync' | 'getAllAsync' | 'runAsync'>

export const openDatabase = (name: string): Promise<Database> => openDatabaseAsync(name)
