/** Scenes that the local services can draw. Each story names the scene that its image shows. */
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
  | 'fish'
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
  | 'soup'
  | 'space'
  | 'stadium'
  | 'storm'
  | 'sunset'
  | 'trading'
  | 'wind'

export type Idea = readonly [title: string, summary: string, scene: Scene]

/**
 * Subject that reporters cover. The texts contain slots such as {person}, {town} or {n:20-90}. Each story fills a slot
 * only once, so its summary and its last paragraph quote the same person.
 */
export type Beat = {
  /** Site paths of the sections that contain the beat's stories. The first one is part of the stories' URLs. */
  sections: readonly string[]
  topics: readonly string[]
  ideas: readonly Idea[]
  /** Paragraphs with facts. They make sense in any order. */
  facts: readonly string[]
  quotes: readonly string[]
}
