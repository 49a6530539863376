import { existsSync, statSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { extname, join, normalize, sep } from 'node:path'
import type { ServiceResponse } from './http'

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.mp4': 'video/mp4',
}

/**
 * Serves a file of a built app. Paths without an extension return index.html, because the app handles its own routes.
 */
export async function appFile(folder: string, path: string): Promise<ServiceResponse | undefined> {
  const wanted = normalize(join(folder, decodeURIComponent(path)))
  if (wanted !== folder && !wanted.startsWith(folder + sep)) return undefined

  const isFile = existsSync(wanted) && statSync(wanted).isFile()
  if (!isFile && extname(path)) return undefined
  const file = isFile ? wanted : join(folder, 'index.html')
  if (!existsSync(file)) return undefined

  return {
    headers: {
      'content-type': types[extname(file)] ?? 'application/octet-stream',
      // Lets the browser cache the icon font. Otherwise, icons would turn into empty boxes when the network is gone.
      ...(extname(file) === '.ttf' && { 'cache-control': 'max-age=86400' }),
    },
    body: await readFile(file),
  }
}
