/*
 * Turns a story into the HTML of its article. Four kinds of story leave by different routes,
 * tested in this order: ready-made html, sponsored text, the story's own paragraphs, and a mix of
 * facts and quotes from its beat. The mixed route draws from one random source keyed by the
 * story's uuid and asks the newsroom for a related story to link to. Optional parts may be falsy
 * until the final join drops them. toBraces is a separate last step that bodyHtml does not call;
 * it swaps every angle bracket, whatever the bracket belongs to.
 */
import { random } from '../random'
import { imageEmbed, subjectEmbed } from './embeds'
import type { Newsroom, NewsStory } from './newsroom'
import { storyUrl } from './teaser'

/**
 * Escapes a bare ampersand but keeps named entities: "Fish & chips" becomes "Fish &amp; chips",
 * while "&amp;" stays as it is. Angle brackets pass through, so a text may contain tags.
 */
const paragraph = (text: string) => `<p>${text.replace(/&(?!\w+;)/g, '&amp;')}</p>`

/** HTML body of a story: facts and quotes, an image, a list and a link to another story. */
export function bodyHtml(story: NewsStory, newsroom: Newsroom): string {
  const { beat, fill } = story
  if (story.html) return story.html
  // Past this line the beat is known to exist. The story's own paragraphs are looked at further
  // down, so a sponsored story does not use them.
  if (!beat || story.sponsor) return sponsoredBody(story)

  const luck = random(`body ${story.uuid}`)
  // Facts with a date are about future events, so the story ends with one of them.
  const isAhead = (fact: string) => /\{(day|month)\}/.test(fact)
  // The filter has to run before fill, because isAhead looks for the raw slot that fill replaces.
  // The first three undated facts become paragraphs and the rest go to the list.
  const [first, second, third, ...more] = luck.shuffle(beat.facts.filter((fact) => !isAhead(fact))).map(fill)
  // These facts are not shuffled, so a beat with several dated facts contributes the first one in
  // its own order.
  const [ahead] = beat.facts.filter(isAhead).map(fill)
  const [voice, otherVoice, lastVoice] = luck.shuffle(beat.quotes).map(fill)
  // The story itself and sponsored stories are left out, so the link leads to a different newsroom
  // story.
  const others = newsroom.inSection(story.sections[0]!).filter((other) => other !== story && !other.sponsor)
  const related = luck.pick(others.slice(0, 30))
  const readMore =
    related &&
    `<p><strong>Read more:</strong> <a href="https://www.example.com${storyUrl(related)}">${related.title}</a></p>`
  const tip =
    '<p><em>Have a tip or a picture? Write to the KPAL 8 newsroom at <a href="mailto:news@example.com">news@example.com</a>.</em></p>'
  if (story.paragraphs)
    return [...story.paragraphs.map(paragraph), readMore, subjectEmbed(story), tip].filter(Boolean).join('')

  // The list needs at least two leftover facts. With five undated facts, three become paragraphs
  // and two are listed; with four, the single leftover is not shown.
  const blocks = [
    paragraph(story.summary),
    first && paragraph(first),
    voice && paragraph(voice),
    second && paragraph(second),
    imageEmbed(story, fill('A KPAL 8 viewer from {place} sent this picture.')),
    third && paragraph(third),
    otherVoice && (luck.chance(0.4) ? `<blockquote>${otherVoice}</blockquote>` : paragraph(otherVoice)),
    more.length > 1 && `<h2>At a glance</h2><ul>${more.map((fact) => `<li>${fact}</li>`).join('')}</ul>`,
    readMore,
    subjectEmbed(story),
    lastVoice && paragraph(lastVoice),
    ahead && `<h2>What comes next</h2>${paragraph(ahead)}`,
    tip,
  ]
  // The filter matters because join would print a false entry as the word "false".
  return blocks.filter(Boolean).join('')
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

/** Converts HTML to the content service's markup, which has braces instead of angle brackets. */
export const toBraces = (html: string) => html.replace(/</g, '{').replace(/>/g, '}')
