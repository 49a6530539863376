/*
 * Builds SVG images as strings. The drawing methods return markup, and on the way they add the
 * gradients, filters and masks that it refers to to one shared list. `picture` has to come last,
 * because it writes this list into the finished image, and anything defined later would be
 * missing. Colors come mainly from `mood`, and random positions and sizes from `luck`.
 */
import type { Random } from '../random'
import type { Mood } from './moods'
import { circle, ellipse, mix, n, path, polygon, rect } from './shapes'

/** Canvas size of all scenes. Images are cropped to the requested ratio, so the subject has to be in the middle. */
export const WIDTH = 1600
export const HEIGHT = 900

const n3 = (value: number) => Number(value.toFixed(3))

/** Collects the gradients and filters of one drawing, and draws shapes that many scenes share. */
export class Canvas {
  private defs: string[] = []

  constructor(
    readonly luck: Random,
    readonly mood: Mood,
  ) {}

  /**
   * Adds a definition and returns the reference to it. The length of the list makes the id unique
   * within the drawing: a radial gradient after two other definitions becomes `r2`.
   */
  private define(id: string, definition: (id: string) => string) {
    const name = `${id}${this.defs.length}`
    this.defs.push(definition(name))
    return `url(#${name})`
  }

  linear(colors: readonly string[], direction: 'down' | 'right' = 'down') {
    const end = direction === 'down' ? 'x2="0" y2="1"' : 'x2="1" y2="0"'
    return this.define('l', (id) => `<linearGradient id="${id}" ${end}>${stops(colors)}</linearGradient>`)
  }

  radial(colors: readonly string[]) {
    return this.define('r', (id) => `<radialGradient id="${id}">${stops(colors)}</radialGradient>`)
  }

  blur(amount: number) {
    return this.define(
      'b',
      (id) =>
        `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${amount}"/></filter>`,
    )
  }

  sky(): string {
    const { luck, mood } = this
    const stars = mood.dark
      ? Array.from({ length: 70 }, () =>
          circle(
            luck.between(0, WIDTH),
            luck.between(0, 420),
            luck.next() * 1.8 + 0.4,
            '#ffffff',
            luck.next() * 0.8,
          ),
        ).join('')
      : ''
    return rect(0, 0, WIDTH, HEIGHT, this.linear(mood.sky)) + stars
  }

  /**
   * `color` needs the form `#rrggbb`, because two digits for opacity are appended. The light is
   * full in the center, about half as strong midway (`88` is 136 of 255) and gone at the rim.
   */
  glow(x: number, y: number, radius: number, color = this.mood.light, opacity = 0.8) {
    return circle(x, y, radius, this.radial([color, `${color}88`, `${color}00`]), opacity)
  }

  clouds(count: number, low = 60, high = 300, color = mix(this.mood.sky[2], '#ffffff', 0.45)) {
    const soft = this.radial([`${color}bb`, `${color}77`, `${color}00`])
    return Array.from({ length: count }, () => {
      const x = this.luck.between(-100, WIDTH)
      const y = this.luck.between(low, high)
      const size = this.luck.between(80, 180)
      // Four overlapping ellipses make one cloud. With a size of 100, each is 75 further right
      // than the last, and every second one is 16 lower.
      return [0, 1, 2, 3]
        .map((nth) =>
          ellipse(x + nth * size * 0.75, y + (nth % 2) * size * 0.16, size * 1.15, size * 0.34, soft),
        )
        .join('')
    }).join('')
  }

  /** Hills across the whole image. `depth` is 0 for near hills and 1 for distant ones, which fade into the haze. */
  hills(top: number, roughness: number, depth: number, color = this.mood.land) {
    const phase = this.luck.next() * 6
    // 41 points make 40 steps of 40 units, so the last point lies exactly on the right edge.
    const points = Array.from({ length: 41 }, (_, nth) => {
      const at = nth / 40
      // The weights add up to 1, so the outline stays within `roughness` above or below `top`. The
      // phase shifts each wave by a different amount, which gives each range its own shape.
      const wave =
        Math.sin(at * 5 + phase) * 0.5 +
        Math.sin(at * 13 + phase * 2) * 0.3 +
        Math.sin(at * 31 + phase * 3) * 0.2
      return `${at * WIDTH},${(top - wave * roughness).toFixed(1)}`
    })
    const tone = mix(color, this.mood.sky[2], depth * 0.8)
    return `<polygon points="0,${HEIGHT} ${points.join(' ')} ${WIDTH},${HEIGHT}" fill="${this.linear([tone, mix(tone, '#000000', 0.25)])}"/>`
  }

  peaks(base: number, height: number, depth = 0.4) {
    const { luck, mood } = this
    const rock = mix(mix(mood.land, '#5b6b82', 0.5), mood.sky[1], depth)
    const snow = mix('#ffffff', mood.sky[1], depth * 0.5)
    return [260, 620, 980, 1330]
      .map((x, nth) => {
        // The two middle peaks are the tallest. With a height of 300 they reach 255 to 345, and
        // the outer ones about 173 to 235.
        const tall = height * (nth === 1 || nth === 2 ? 1 : 0.68) * (0.85 + luck.next() * 0.3)
        const wide = tall * 1.15
        const y = base - tall
        const cap = tall * 0.36
        // Keeps the corners of the snow on the edges of the rock. A peak 200 tall is 230 wide to
        // each side, so the slope is 1.15, and 72 below the top the snow reaches 82.8 to each
        // side.
        const slope = wide / tall
        // Later shapes cover earlier ones: the rock, its shaded right side, the snow, and the
        // shaded part of the snow.
        return (
          polygon([x - wide, base, x, y, x + wide, base], rock) +
          polygon([x, y, x + wide, base, x + wide * 0.18, base], mix(rock, '#000000', 0.25)) +
          polygon(
            [
              x,
              y,
              x + cap * slope,
              y + cap,
              x + cap * 0.5,
              y + cap * 0.78,
              x + cap * 0.1,
              y + cap * 1.25,
              x - cap * 0.35,
              y + cap * 0.8,
              x - cap * slope,
              y + cap,
            ],
            snow,
          ) +
          polygon(
            [x, y, x + cap * slope, y + cap, x + cap * 0.5, y + cap * 0.78, x + cap * 0.12, y + cap * 1.1],
            mix(snow, rock, 0.35),
          )
        )
      })
      .join('')
  }

  /** Water from `top` to the lower edge of the image. It reflects the light of the sky. */
  water(top: number, shineAt = WIDTH / 2) {
    const { luck, mood } = this
    const near = mix(mood.water, '#000820', 0.35)
    const surface = rect(
      0,
      top,
      WIDTH,
      HEIGHT - top,
      this.linear([mix(mood.water, mood.sky[2], 0.55), mood.water, near]),
    )
    const ripples = Array.from({ length: 90 }, () => {
      // The exponent moves values towards 0, for example 0.5 to 0.33, so more ripples lie near the
      // horizon. They are also shorter and thinner there, which makes the water look flat and
      // wide.
      const depth = luck.next() ** 1.6
      const y = top + depth * (HEIGHT - top)
      const wide = 20 + depth * 170
      const nearShine = luck.chance(0.55)
      // Slightly more than half of the ripples form the reflection around `shineAt`. It widens
      // from 80 to each side at the horizon to 290 at the lower edge.
      const x = nearShine ? shineAt + (luck.next() - 0.5) * (160 + depth * 420) : luck.between(0, WIDTH)
      return ellipse(
        x,
        y,
        wide,
        1 + depth * 3.4,
        nearShine ? mood.light : mood.sky[1],
        0.12 + luck.next() * 0.4,
      )
    })
    return surface + ripples.join('')
  }

  conifer(x: number, base: number, height: number, color: string) {
    const wide = height * 0.24
    // Four overlapping triangles, each wider than the one above. In a tree 100 tall they start 0,
    // 19, 38 and 57 below the tip and are 36 high. The lowest ends at 93, which hides the top of
    // the trunk at 88.
    const layers = [0, 1, 2, 3].map((nth) => {
      const top = base - height + nth * height * 0.19
      const half = wide * (0.42 + nth * 0.2)
      return polygon([x, top, x + half, top + height * 0.36, x - half, top + height * 0.36], color)
    })
    return (
      rect(x - height * 0.02, base - height * 0.12, height * 0.04, height * 0.14, '#2b211b') + layers.join('')
    )
  }

  trees(count: number, base: number, height: number, color = this.mood.land) {
    return Array.from({ length: count }, (_, nth) => {
      // Gives each tree its own strip of the width and a random place within it, so that no large
      // gaps appear. With 4 trees, a strip is 400 wide.
      const x = ((nth + this.luck.next()) / count) * WIDTH
      const tall = height * (0.65 + this.luck.next() * 0.6)
      return this.conifer(
        x,
        base + this.luck.between(-6, 12),
        tall,
        mix(color, '#000000', this.luck.next() * 0.3),
      )
    }).join('')
  }

  /** Row of buildings whose lower edge is at `base`. At night, more of their windows are lit. */
  skyline(base: number, tallest: number, depth = 0.2) {
    const { luck, mood } = this
    let x = -20
    let drawn = ''
    while (x < WIDTH) {
      const wide = luck.between(58, 130)
      // 1 in the middle of the image and 0.5 at its edges, so the tallest buildings stand in the
      // center, where cropping keeps them.
      const nearMiddle = 1 - Math.abs(x - WIDTH / 2) / WIDTH
      const tall = tallest * nearMiddle * (0.35 + luck.next() * 0.65)
      const wall = mix(mix('#4a5468', mood.land, 0.5), mood.sky[2], depth + luck.next() * 0.15)
      drawn += rect(
        x,
        base - tall,
        wide,
        tall,
        this.linear([mix(wall, mood.light, 0.2), mix(wall, '#000000', 0.25)]),
      )
      // Leaves a margin within the walls. For a very low building the height is negative, and no
      // windows are drawn.
      drawn += this.windows(x + 8, base - tall + 12, wide - 16, tall - 20)
      if (luck.chance(0.2)) drawn += rect(x + wide / 2 - 2, base - tall - 50, 4, 50, wall)
      // A negative step lets neighbors overlap a little, and a positive one leaves a gap.
      x += wide + luck.between(-6, 14)
    }
    return drawn
  }

  windows(x: number, y: number, wide: number, tall: number, size = 9, lit = this.mood.dark ? 0.5 : 0.2) {
    // Collects the outlines of all lit and all dark panes, so that a building needs two paths
    // instead of an element for each window.
    const panes = { on: '', off: '' }
    for (let row = y; row < y + tall - size; row += size * 2.1) {
      for (let column = x; column < x + wide - size / 2; column += size * 1.8) {
        panes[this.luck.chance(lit) ? 'on' : 'off'] +=
          `M${n(column)} ${n(row)}h${n(size * 0.9)}v${n(size * 1.2)}h${n(-size * 0.9)}z`
      }
    }
    return path(panes.on, this.mood.light, 0.9) + path(panes.off, '#0d1626', 0.28)
  }

  /** Blurred shapes behind a face. A plain background fills the gaps at their transparent edges. */
  backdrop(shapes: string, ground = this.mood.land) {
    const [top, middle, low] = this.mood.sky
    // Repeating the first and last color keeps the top fifth and the bottom fifth plain, since the
    // six colors are evenly spaced.
    const plain = rect(0, 0, WIDTH, HEIGHT, this.linear([top, top, middle, low, ground, ground]))
    return `${plain}<g filter="${this.blur(18)}">${shapes}</g>`
  }

  /** Zooms, moves and sometimes mirrors a scene, so that images of the same scene differ. */
  framed(shapes: string) {
    const zoom = 1 + this.luck.next() * 0.28
    const side = this.luck.chance(0.5) ? 1 : -1
    // Moves the scene by less than the zoom adds at each side, so no empty edge shows. At a zoom
    // of 1.28 that is up to 134 of 224 units.
    const x = WIDTH / 2 + (this.luck.next() - 0.5) * (zoom - 1) * WIDTH * 0.6
    const y = HEIGHT * 0.62
    // Transformations apply from right to left: the fixed point moves to the origin, the scene is
    // scaled there, and then it moves to its place. A negative horizontal scale mirrors it.
    return `<g transform="translate(${n(x)} ${y}) scale(${n3(zoom * side)} ${n3(zoom)}) translate(${-WIDTH / 2} ${-y})">${shapes}</g>`
  }

  /** Fades out the lower half, so that the background behind the image shows through. */
  private fadeOut(shapes: string) {
    // White keeps the image and transparency hides it. The three stops lie at 0, 0.5 and 1, so the
    // fade starts at half the height.
    const fade = this.linear(['#ffffff', '#ffffff', '#ffffff00'])
    const mask = this.define('m', (id) => `<mask id="${id}">${rect(0, 0, WIDTH, HEIGHT, fade)}</mask>`)
    return `<g mask="${mask}">${shapes}</g>`
  }

  /** Returns the complete SVG image. Its corners are darker, as in a photo. */
  picture(shapes: string, width: number, height: number, fadesOut = false): string {
    const edge = this.define(
      'v',
      (id) =>
        `<radialGradient id="${id}" cx="0.5" cy="0.46" r="0.75"><stop offset="0.55" stop-color="#000" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity="0.38"/></radialGradient>`,
    )
    const whole = shapes + rect(0, 0, WIDTH, HEIGHT, edge)
    // Has to run before the template below reads `defs`, because `fadeOut` adds a gradient and a
    // mask. The dark corners are already part of `whole`, so they fade as well.
    const drawing = fadesOut ? this.fadeOut(whole) : whole
    return (
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="xMidYMid slice">` +
      `<defs>${this.defs.join('')}</defs>${drawing}</svg>`
    )
  }
}

/**
 * Spaces the colors evenly: three get the offsets 0, 0.5 and 1. It needs at least two, because the
 * offset is divided by their number minus one.
 */
const stops = (colors: readonly string[]) =>
  colors
    .map((color, at) => {
      // Nine characters mean `#rrggbbaa`. The last two become the opacity, and the color itself is
      // cut to its first seven.
      const opacity = color.length === 9 ? parseInt(color.slice(7), 16) / 255 : 1
      return `<stop offset="${at / (colors.length - 1)}" stop-color="${color.slice(0, 7)}" stop-opacity="${opacity}"/>`
    })
    .join('')
