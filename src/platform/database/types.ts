import type { SQLiteBindParams } from 'expo-sqlite'

/** A SQLite database, stored in a file on the device or in the browser's storage. */
export type Database = {
  execAsync(source: string): Promise<void>
  getAllAsync<Row>(source: string): Promise<Row[]>
  runAsync(source: string, parameters: SQLiteBindParams): Promise<unknown>
}

export type OpenDatabase = (name: string) => Promise<Database>
