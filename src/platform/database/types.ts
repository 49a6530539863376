import type { SQLiteBindParams } from 'expo-sqlite'

/** A SQLite database: a file on the device, or in the page's own storage in a browser. */
export type Database = {
  execAsync(source: string): Promise<void>
  getAllAsync<Row>(source: string): Promise<Row[]>
  runAsync(source: string, parameters: SQLiteBindParams): Promise<unknown>
}

export type OpenDatabase = (name: string) => Promise<Database>
