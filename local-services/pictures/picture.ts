import { createHash } from 'node:crypto'
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import sharp from 'sharp'
import type { Scene } from '../content/beat'
import { hash, random } from '../random'
import { Canvas } from './canvas'
import { moods } from './moods'
import { scenes } from './scenes'
import { stationImage } from './stationArt'

const CACHED = 600
const WIDEST = 1600

export type Picture = { body: Buffer; type: 'image/jpeg' | 'image/png' }

const cache = new Map<string, Promise<Picture>>()
const sceneNames = Object.keys(scenes) as Scene[]

/**
 * Image for any path. The file name determines the scene, so that an image is the same in every size. The rest of the
 * path determines the size: "…/images/16x9/1280/986/center/90/name.jpg" is 986 wide.
 */
export function getImage(path: string): Promise<Picture> {
  const file = decodeURIComponent(path.split('/').pop() ?? '')
  const { width, height } = sizeOf(path)
  const key = `${stationImage(path) ? path : file} ${width}x${height}`

  let picture = cache.get(key)
  if (!picture) {
    picture = render(path, file, width, height)
    cache.set(key, picture)
    if (cache.size > CACHED) cache.delete(cache.keys().next().value!)
  }
  return picture
}

/**
 * Folder of rendered images. Later runs of the server reuse them, because rendering an SVG takes long. Each user of the
 * computer has a folder, because other users can't write to it.
 */
const folder = join(tmpdir(), `local-news-pictures-${process.getuid?.()}`)

async function rasterize(svg: string, isPng: boolean): Promise<Buffer> {
  const file = join(folder, createHash('sha1').update(`${isPng}${svg}`).digest('hex'))
  const known = await readFile(file).catch(() => undefined)
  if (known) return known
  const image = sharp(Buffer.from(svg))
  const body = await (
    isPng
      ? image.png({ compressionLevel: 6 })
      : image.flatten({ background: '#101a2e' }).jpeg({ quality: 84 })
  ).toBuffer()
  // If the image can't be stored, the next run of the server renders it again.
  await store(file, body).catch(() => {})
  return body
}

async function store(file: string, body: Buffer) {
  // Another server may write the same image. Renaming a complete file ensures that neither server reads a partial
  // image.
  const draft = `${file}.${process.pid}`
  await mkdir(folder, { recursive: true })
  await writeFile(draft, body)
  await rename(draft, file)
}

async function render(path: string, file: string, width: number, height: number): Promise<Picture> {
  const own = stationImage(path)
  // Weather backgrounds fade out at the bottom. JPEG doesn't support transparency.
  const isPng = /\.png$|^wbg-/i.test(file)
  const body = await rasterize(own ? own(width, height) : drawScene(file, width, height), isPng)
  return { body, type: isPng ? 'image/png' : 'image/jpeg' }
}

function drawScene(file: string, width: number, height: number): string {
  const name = sceneOf(file)
  const scene = scenes[name]
  const luck = random(file)
  const canvas = new Canvas(luck, moods[luck.pick(scene.moods)])
  const shapes = scene.draw(canvas)
  // `framed` may mirror the scene, which would be wrong for a map.
  return canvas.picture(name === 'radar' ? shapes : canvas.framed(shapes), width, height)
}

/** Returns the last scene that the file name mentions. If it mentions none, a hash of the name selects a scene. */
function sceneOf(file: string): Scene {
  const words = file.toLowerCase().split(/[^a-z]+/)
  const named = words.reverse().find((word): word is Scene => word in scenes)
  return named ?? sceneNames[hash(file) % sceneNames.length]!
}

const ratios: Record<string, number> = { '16x9': 9 / 16, '36x25': 25 / 36, '1x1': 1 }

function sizeOf(path: string): { width: number; height: number } {
  const [, ratio = '', rest = ''] = /(16x9|36x25|1x1)(.*)$/.exec(path) ?? []
  // The ratio is followed by the width of the source image (or "full") and the requested width.
  const requestedWidth = Number(rest.split('/')[2])
  const width = Math.min(WIDEST, Math.max(16, requestedWidth || 900))
  const isSquare = path.includes('-small.')
  return { width, height: Math.round(width * (isSquare ? 1 : (ratios[ratio] ?? 9 / 16))) }
}
