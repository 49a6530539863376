/** Files that the system may delete when it needs space. Paths start with `cachesDirectory`. */
export type FileCache = {
  /** Cache folder, without a trailing slash. On Android, this is a `file:` URL, and in a browser, a path. */
  cachesDirectory: string
  /** Creates a folder and its missing parent folders. Does nothing if the folder exists. */
  makeDirectory(path: string): Promise<void>
  /** Modification time in milliseconds since the epoch. Null when the file doesn't exist. */
  modifiedAt(path: string): Promise<number | null>
  /** Writes the response body to `path`, whatever the status, and returns the status. */
  download(url: string, path: string): Promise<number>
  /** Overwrites an existing file at `to`. */
  move(from: string, to: string): Promise<void>
  readText(path: string, encoding: FileEncoding): Promise<string>
  /** Removes a file, or a folder with all its files. Does nothing if `path` doesn't exist. */
  remove(path: string): Promise<void>
}

export type FileEncoding = 'utf8' | 'base64'
