import type { Region } from './types'

const WIDEST = 400
const CLOSEST = 100_000

/** The part of the earth that the map's canvas shows. */
export class DrawnArea {
  width = 0
  height = 0
  latitude: number
  longitude: number
  /** Pixels per degree of latitude. 0 until the canvas is measured. */
  scale = 0

  constructor(private readonly region: Region) {
    this.latitude = region.latitude
    this.longitude = region.longitude
  }

  /** Pixels per degree of longitude. The farther from the equator, the shorter a degree of longitude is. */
  get scaleX() {
    return this.scale * Math.cos((this.region.latitude * Math.PI) / 180)
  }

  /** Shows the whole region at first. When the canvas changes its size later, the scale stays the same. */
  fit(width: number, height: number) {
    this.width = width
    this.height = height
    if (this.scale) return
    const { latitude, latitudeDelta, longitudeDelta } = this.region
    const narrowing = Math.cos((latitude * Math.PI) / 180)
    this.scale = Math.min(height / latitudeDelta, width / (longitudeDelta * narrowing))
  }

  x = (longitude: number) => this.width / 2 + (longitude - this.longitude) * this.scaleX
  y = (latitude: number) => this.height / 2 - (latitude - this.latitude) * this.scale

  move(right: number, down: number) {
    this.longitude -= right / this.scaleX
    this.latitude += down / this.scale
  }

  /** Zooms around a point of the canvas. The place at this point does not move. */
  zoom(factor: number, x: number, y: number) {
    const [right, down] = [x - this.width / 2, y - this.height / 2]
    this.move(-right, -down)
    this.scale = Math.min(CLOSEST, Math.max(WIDEST, this.scale * factor))
    this.move(right, down)
  }

  describe = () =>
    `Map around ${this.latitude.toFixed(3)}, ${this.longitude.toFixed(3)}, ` +
    `${(this.height / this.scale).toFixed(3)} degrees high`
}
