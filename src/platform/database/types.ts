import type { SQLiteBindParams } from 'expo-sqlite'

/** A SQLite file on the device; in the browser it lies in the page's own storage. */
export type Database = {
  execAsync(source: string): Promise<void>
  getAllAsync<Row>(source: string): Promise<Row[]>
  runAsync(source: string, parameters: SQLiteBindParams): Promise<unknown>
}

export type OpenDatabase = (name: string) => Promise<Database>
