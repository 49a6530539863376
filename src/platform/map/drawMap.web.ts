import type { DrawnArea } from './DrawnArea.web'

const grounds = {
  light: { land: '#F1EFE9', water: '#A9D3E8', park: '#CBE5C1', street: '#FFFFFF', edge: '#D9D4CA' },
  dark: { land: '#242A33', water: '#14344A', park: '#24402F', street: '#3F4854', edge: '#1A1F26' },
  satellite: { land: '#4A5540', water: '#1E3B4D', park: '#35492D', street: '#8B8B80', edge: '#3B4433' },
}
const flows = ['#2EAD5C', '#2EAD5C', '#2EAD5C', '#F0A028', '#D8392B']

type MapStyle = { ground: keyof typeof grounds; showsTraffic: boolean }

/** Distance between two streets in degrees. Every fifth street is a main road. */
const BLOCK = 0.006
const MAIN = 5

/** Pseudorandom number from 0 to 1. The same arguments always give the same number. */
function chance(column: number, row: number, salt = 0) {
  const wave = Math.sin(column * 127.1 + row * 311.7 + salt * 74.7) * 43758.5453
  return wave - Math.floor(wave)
}

/** Draws an invented town, always the same: lakes, parks, streets, and traffic on the main roads. */
export function drawMap(context: CanvasRenderingContext2D, area: DrawnArea, style: MapStyle) {
  const colors = grounds[style.ground]
  context.fillStyle = colors.land
  context.fillRect(0, 0, area.width, area.height)
  context.lineCap = 'round'

  const across = area.width / area.scaleX / BLOCK / 2
  const up = area.height / area.scale / BLOCK / 2
  const [centerColumn, centerRow] = [area.longitude / BLOCK, area.latitude / BLOCK]
  /** Calls `draw` for every `step`th crossing in each direction, in the visible area and just outside it. */
  const visit = (step: number, draw: (column: number, row: number) => void) => {
    const first = (middle: number, reach: number) => (Math.floor((middle - reach) / step) - 1) * step
    for (let row = first(centerRow, up); row <= centerRow + up + step; row += step)
      for (let column = first(centerColumn, across); column <= centerColumn + across + step; column += step)
        draw(column, row)
  }
  const crossing = (column: number, row: number): [number, number] => [
    area.x((column + chance(column, row) * 0.5) * BLOCK),
    area.y((row + chance(column, row, 1) * 0.5) * BLOCK),
  ]

  visit(MAIN, (column, row) => {
    const kind = chance(column, row, 2)
    if (kind > 0.45) return
    const [x, y] = crossing(column + 2, row + 2)
    const size = BLOCK * area.scale * (1 + 2 * chance(column, row, 3))
    context.fillStyle = kind < 0.2 ? colors.water : colors.park
    context.beginPath()
    context.ellipse(x, y, size, size * 0.7, kind * 9, 0, 2 * Math.PI)
    context.fill()
  })

  const drawRoads = (step: number, width: number, colorOf: (column: number, row: number) => string) =>
    visit(step, (column, row) => {
      for (const [nextColumn, nextRow] of [
        [column + step, row],
        [column, row + step],
      ] as const) {
        context.strokeStyle = colorOf(column + nextColumn, row + nextRow)
        context.lineWidth = width
        context.beginPath()
        context.moveTo(...crossing(column, row))
        context.lineTo(...crossing(nextColumn, nextRow))
        context.stroke()
      }
    })
  // Skip small streets when zoomed out, because they would cover the whole town.
  if (BLOCK * area.scaleX > 8) drawRoads(1, 2.5, () => colors.street)
  drawRoads(MAIN, 8, () => colors.edge)
  drawRoads(MAIN, 6, () => colors.street)
  if (style.showsTraffic)
    drawRoads(MAIN, 3, (column, row) => flows[Math.floor(chance(column, row, 4) * flows.length)]!)
}
