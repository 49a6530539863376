import type { FileCache } from './types'

export type * from './types'

const MODIFIED = 'x-modified'
const open = () => caches.open('files')

async function read(path: string) {
  const file = await (await open()).match(path)
  if (!file) throw new Error(`No file at ${path}`)
  return file
}

/** Stores each file as a response in the browser's cache storage, with its path as the key. */
export const fileCache: FileCache = {
  cachesDirectory: '/caches',
  makeDirectory: async () => {},
  async modifiedAt(path) {
    const file = await (await open()).match(path)
    return file ? Number(file.headers.get(MODIFIED)) : null
  },
  async download(url, path) {
    // Accept only absolute URLs, like Android: an empty URL would fetch the app's own page.
    const response = await fetch(new URL(url))
    const headers = { [MODIFIED]: String(Date.now()) }
    await (await open()).put(path, new Response(await response.blob(), { headers }))
    return response.status
  },
  async move(from, to) {
    await (await open()).put(to, await read(from))
    await (await open()).delete(from)
  },
  async readText(path, encoding) {
    const file = await read(path)
    if (encoding === 'utf8') return file.text()
    const bytes = new Uint8Array(await file.arrayBuffer())
    return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))
  },
  async remove(path) {
    const files = await open()
    const isInside = ({ url }: Request) => `${new URL(url).pathname}/`.startsWith(`${path}/`)
    await Promise.all((await files.keys()).filter(isInside).map((file) => files.delete(file)))
  },
}
