/** The scenes that the picture service can draw; a story names the one that its picture shows. */
export type Scene =
  | 'airport'
  | 'ballot'
  | 'baseball'
  | 'basketball'
  | 'beach'
  | 'books'
  | 'bridge'
  | 'bus'
  | 'capitol'
  | 'cat'
  | 'cinema'
  | 'city'
  | 'classroom'
  | 'concert'
  | 'construction'
  | 'courthouse'
  | 'dog'
  | 'elder'
  | 'factory'
  | 'farm'
  | 'ferry'
  | 'fire'
  | 'food'
  | 'football'
  | 'forest'
  | 'harbor'
  | 'highway'
  | 'hockey'
  | 'hospital'
  | 'houses'
  | 'lab'
  | 'lighthouse'
  | 'market'
  | 'mountains'
  | 'orca'
  | 'phone'
  | 'police'
  | 'portrait'
  | 'radar'
  | 'rain'
  | 'soccer'
  | 'space'
  | 'stadium'
  | 'storm'
  | 'sunset'
  | 'trading'
  | 'wind'

/** Headline, summary and scene. */
export type Idea = readonly [title: string, summary: string, scene: Scene]

/**
 * A subject that reporters cover. Texts hold slots such as {person}, {town} or {n:20-90}, which a story
 * fills once, so the same person speaks in its summary and its last paragraph.
 */
export type Beat = {
  /** Site paths of the sections that carry the beat; the first is the stories' own. */
  sections: readonly string[]
  topics: readonly string[]
  ideas: readonly Idea[]
  /** What is known: one paragraph each, in any order. */
  facts: readonly string[]
  /** What people say. */
  quotes: readonly string[]
}
