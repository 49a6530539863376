import { random } from '../random'
import type { Newsroom, NewsStory } from './newsroom'
import { pictureFile, picturePath, storyUrl } from './teaser'

const paragraph = (text: string) => `<p>${text.replace(/&(?!\w+;)/g, '&amp;')}</p>`

const embed = (type: string, attributes: Record<string, string>) => {
  const data = Object.entries({ 'embed-type': type, ...attributes })
  return `<kx-embed ${data.map(([name, value]) => `data-${name}="${value}"`).join(' ')}></kx-embed>`
}

/** A story's text as HTML: its own facts and voices, a picture, a list, and a way on to another story. */
export function bodyHtml(story: NewsStory, newsroom: Newsroom): string {
  const { beat, fill } = story
  if (!beat || story.sponsor) return sponsoredBody(story)

  const luck = random(`body ${story.uuid}`)
  const facts = luck.shuffle(beat.facts).map(fill)
  const quotes = luck.shuffle(beat.quotes).map(fill)
  const others = newsroom.inSection(story.sections[0]!).filter((other) => other !== story && !other.sponsor)
  const related = luck.pick(others.slice(0, 30))

  const blocks = [
    paragraph(story.summary),
    paragraph(facts[0]!),
    paragraph(quotes[0]!),
    facts[1] && paragraph(facts[1]),
    embed('image', {
      thumburl: picturePath(pictureFile(story, 1), '16x9', 'large'),
      caption: encodeURIComponent(fill('KPAL 8 viewers sent this picture from {place}.')),
    }),
    facts[2] && paragraph(facts[2]),
    quotes[1] && (luck.chance(0.35) ? `<blockquote>${quotes[1]}</blockquote>` : paragraph(quotes[1])),
    luck.chance(0.4) && keyPoints(story, facts),
    related &&
      `<p><strong>Read more:</strong> <a href="https://www.example.com${storyUrl(related)}">${related.title}</a></p>`,
    facts[3] && `<h2>What comes next</h2>${paragraph(facts[3])}`,
    story.sections[0] === '/weather' &&
      embed('weather', { 'embed-file': encodeURIComponent('<img src="/resources/maps/radar-skerry.jpg">') }),
    quotes[2] && paragraph(quotes[2]),
    facts[4] && paragraph(facts[4]),
    '<p><em>Have a tip or a picture? Write to the KPAL 8 newsroom at <a href="mailto:news@example.com">news@example.com</a>.</em></p>',
  ]
  return blocks.filter(Boolean).join('')
}

function keyPoints(story: NewsStory, facts: string[]): string {
  const points = facts.slice(-2).map((fact) => `<li>${fact.split('. ')[0]!.replace(/\.$/, '')}</li>`)
  return `<h2>At a glance</h2><ul><li>${story.summary.split('. ')[0]!.replace(/\.$/, '')}</li>${points.join('')}</ul>`
}

function sponsoredBody({ sponsor, summary, title }: NewsStory): string {
  return [
    paragraph(`${summary} ${sponsor ?? 'KPAL 8'} has put the most common questions into one short guide.`),
    paragraph(
      'Start with what you already have. Most people need less than they think, and a first talk costs nothing.',
    ),
    `<ul><li>Write down what you want to change</li><li>Ask for two prices, in writing</li><li>Sleep on it</li></ul>`,
    paragraph(`"${title}" was paid for by ${sponsor}. The KPAL 8 newsroom had no part in writing it.`),
  ].join('')
}

/** The content service writes bodies with braces where HTML has angle brackets. */
export const toBraces = (html: string) => html.replace(/</g, '{').replace(/>/g, '}')
