/**
 * Draws advertising banners as SVG text. The seed selects the advertiser, so equal requests show
 * the same ad. Text and button are measured in multiples of one unit, which follows from the
 * banner's width and height, so they grow and shrink together. The first of the two colors fills
 * the background and labels the button, and the second is for the text and the button itself.
 */
type Advertiser = { name: string; offer: string; button: string; colors: [string, string] }

/** Invented businesses of Port Alden. */
const advertisers: Advertiser[] = [
  {
    name: 'The Lantern Room',
    offer: 'Supper by the harbor',
    button: 'Reserve',
    colors: ['#2b1d3f', '#f2b35b'],
  },
  {
    name: 'Alden Cycle Works',
    offer: 'Spring tune-up $49',
    button: 'Book now',
    colors: ['#0f4c3a', '#ffe08a'],
  },
  {
    name: 'Saltgrass Credit Union',
    offer: 'Borrow from neighbors',
    button: 'See rates',
    colors: ['#0d3b66', '#faf0ca'],
  },
  {
    name: 'Pinecone Roofing',
    offer: 'Dry by the first rain',
    button: 'Call us',
    colors: ['#7a2e1d', '#ffd9a0'],
  },
  {
    name: 'Ferry Street Books',
    offer: 'Buy two, read three',
    button: 'Visit us',
    colors: ['#f4e9d8', '#8a2846'],
  },
]

/** SVG banner with name, offer and button: side by side in a wide banner, otherwise one below the other. */
export function banner(width: number, height: number, seed: string): string {
  // The order of the letters doesn't matter: `ab` and `ba` both add up to 97 + 98 = 195, and 195 %
  // 5 = 0 selects the first advertiser.
  const sum = [...seed].reduce((total, letter) => total + letter.charCodeAt(0), 0)
  const { name, offer, button, colors } = advertisers[sum % advertisers.length]!
  const [ground, ink] = colors
  const isWide = width > 2 * height
  // The smaller quotient wins, so the content fits both ways. A banner of 320 × 50 is wide: its
  // unit is min(10, 13.3) = 10, and its button starts at x = 320 - 60 - 10 = 250. One of 300 × 250
  // is not: its unit is min(20.8, 18.75) = 18.75.
  const unit = isWide ? Math.min(height / 5, width / 24) : Math.min(height / 12, width / 16)
  const left = isWide ? unit : width / 2
  const anchor = isWide ? 'start' : 'middle'
  const middle = height / 2
  const buttonWidth = unit * 6
  const buttonX = isWide ? width - buttonWidth - unit : (width - buttonWidth) / 2
  const buttonY = isWide ? middle - unit : middle + unit * 1.6

  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" font-family="system-ui, sans-serif">
  <rect width="100%" height="100%" fill="${ground}"/>
  <circle cx="${isWide ? width * 0.62 : width * 0.85}" cy="${height}" r="${Math.min(width, height) * 0.55}" fill="${ink}" opacity=".14"/>
  <g fill="${ink}" text-anchor="${anchor}">
    <text x="${left}" y="${middle - (isWide ? unit * 0.2 : unit * 1.2)}" font-size="${unit * 1.15}" font-weight="700">${name}</text>
    <text x="${left}" y="${middle + (isWide ? unit * 1.2 : unit * 0.3)}" font-size="${unit * 0.85}">${offer}</text>
  </g>
  <rect x="${buttonX}" y="${buttonY}" width="${buttonWidth}" height="${unit * 2}" rx="${unit}" fill="${ink}"/>
  <text x="${buttonX + buttonWidth / 2}" y="${buttonY + unit * 1.3}" font-size="${unit * 0.8}" font-weight="700" text-anchor="middle" fill="${ground}">${button}</text>
</svg>`
}
