/*
 * Draws a fixed map of a coast and scatters random rain over it, below the range rings and the
 * station at (800, 450). Colours are set here and don't follow the mood. picture.ts leaves this
 * scene unmirrored.
 */
import { HEIGHT, WIDTH } from './canvas'
import { circle, ellipse, line, path, rect } from './shapes'
import type { SceneArt } from './land'

/** Weather map with the coast, rain in the usual colours, and a radar beam around the station. */
export const radarScenes = {
  radar: {
    moods: ['night'],
    draw: (c) => {
      const soft = c.blur(9)
      // Nested ellipses form a cell: a `wide` of 100 gives half-widths of 100, 66 and 36. The red
      // core is left out of some.
      const cells = Array.from({ length: 15 }, () => {
        const x = c.luck.between(260, 1400)
        const y = c.luck.between(80, 800)
        const wide = c.luck.between(70, 190)
        return (
          ellipse(x, y, wide, wide * 0.55, '#2fae4e', 0.75) +
          ellipse(x + 10, y + 6, wide * 0.66, wide * 0.34, '#f2d53c', 0.85) +
          (c.luck.chance(0.6) ? ellipse(x + 16, y + 8, wide * 0.36, wide * 0.17, '#e8472f', 0.9) : '')
        )
      })
      // The shoreline repeats the edge of the land, so both paths must change together. Rings
      // consist of two half arcs, because an arc that ends where it starts isn't drawn. The beam's
      // radius of 380 matches the outer ring.
      return (
        rect(0, 0, WIDTH, HEIGHT, '#1b3c5c') +
        path('M520 0Q430 130 520 250Q640 330 560 450Q470 560 590 690Q640 800 560 900H1600V0Z', '#35543f') +
        path('M520 0Q430 130 520 250Q640 330 560 450Q470 560 590 690Q640 800 560 900', 'none') +
        ellipse(410, 390, 66, 40, '#35543f') +
        ellipse(360, 560, 48, 28, '#35543f') +
        line('M520 0Q430 130 520 250Q640 330 560 450Q470 560 590 690Q640 800 560 900', '#d7e6da', 5, 0.7) +
        line(
          'M560 450Q760 420 900 480T1600 400M860 0V900M1210 0V900M560 200H1600M600 700H1600',
          '#a9c3ae',
          3,
          0.45,
        ) +
        `<g filter="${soft}">${cells.join('')}</g>` +
        [120, 250, 380]
          .map((radius) =>
            line(
              `M${800 - radius} 450a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0`,
              '#ffffff',
              3,
              0.35,
            ),
          )
          .join('') +
        path('M800 450L1130 260A380 380 0 0 1 1180 450Z', '#ffffff', 0.18) +
        circle(800, 450, 14, '#ffffff') +
        circle(800, 450, 8, '#d8362c')
      )
    },
  },
} satisfies Record<string, SceneArt>
