/** Files that the system may delete when it needs room. Paths begin with `cachesDirectory`. */
export type FileCache = {
  /** Without a "/" at its end. */
  cachesDirectory: string
  /** Also makes the folders above it; one that exists is fine. */
  makeDirectory(path: string): Promise<void>
  /** In milliseconds since the epoch; null when there is no such file. */
  modifiedAt(path: string): Promise<number | null>
  /** Writes the answer's body to the path, whatever its status, and tells the status. */
  download(url: string, path: string): Promise<number>
  /** Replaces what lies at `to`. */
  move(from: string, to: string): Promise<void>
  readText(path: string, encoding: FileEncoding): Promise<string>
  /** Removes a file, or a folder with all its files; nothing there is fine. */
  remove(path: string): Promise<void>
}

export type FileEncoding = 'utf8' | 'base64'
