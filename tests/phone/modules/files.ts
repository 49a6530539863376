import type { Network } from './network'

type File = { data?: Buffer; time: number }
type Encoding = { encoding?: BufferEncoding }

export const folders = {
  documentDirectory: 'file:///data/files/',
  cacheDirectory: 'file:///data/cache/',
  bundleDirectory: 'asset:///',
}

/** The phone's files, in memory. */
export function createFileSystem({ ask }: Network) {
  const files = new Map<string, File>() // a folder has no data
  const plain = (path: string) => path.replace(/\/+$/, '')
  const write = (path: string, data?: Buffer) =>
    void files.set(plain(path), { data, time: Date.now() / 1000 })
  function read(path: string) {
    const data = files.get(plain(path))?.data
    if (!data) throw new Error(`There is no file ${path}`)
    return data
  }
  function remove(path: string) {
    for (const key of files.keys()) if (`${key}/`.startsWith(`${plain(path)}/`)) files.delete(key)
  }
  return {
    ...folders,
    async getInfoAsync(path: string) {
      const file = files.get(plain(path))
      return file
        ? {
            exists: true,
            isDirectory: !file.data,
            uri: path,
            size: file.data?.length,
            modificationTime: file.time,
          }
        : { exists: false, isDirectory: false }
    },
    makeDirectoryAsync: async (path: string) => write(path),
    readAsStringAsync: async (path: string, { encoding }: Encoding) => read(path).toString(encoding),
    deleteAsync: async (path: string) => remove(path),
    async moveAsync({ from, to }: { from: string; to: string }) {
      write(to, read(from))
      remove(from)
    },
    async downloadAsync(url: string, path: string) {
      const answer = await ask(url, {})
      write(path, Buffer.from(await answer.arrayBuffer()))
      return { status: answer.status, headers: Object.fromEntries(answer.headers), uri: path }
    },
  }
}
