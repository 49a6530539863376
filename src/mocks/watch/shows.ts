/** Date of an episode's first broadcast: the day of the schedule, the day before, or a date such as "20190312". */
type FirstShown = 'today' | 'yesterday' | `${number}`

/**
 * What the program guide needs to know about a show apart from its time: start and length belong
 * to the schedule in `programGuide`, so one entry here can fill several slots. A repeated show has
 * the same title and description each time, while a relative `firstShown` follows the slot.
 */
export type Show = {
  title: string
  desc: string
  /**
   * Each element becomes a category entry of its own in the guide, in this order.
   */
  category: string[]
  /**
   * A fixed date has to be written with eight digits. The type accepts any numeric string, but the
   * guide just appends "000000": "20190312" becomes the 14 digits "20190312000000", while "2019"
   * would become only 10. Leave the field out for a show that should appear without a date, as
   * `breakfast` does.
   */
  firstShown?: FirstShown
  /**
   * Without a rating, the guide's entry has no `rating` field at all, as for the newscasts and the
   * other news shows that leave it out.
   */
  rating?: 'TV-G' | 'TV-PG' | 'TV-14'
}

/**
 * `airsAt` is only text for the title and the description. Nothing compares it with the schedule,
 * so a newscast that moves in `programGuide` needs a new text here. The present texts fit the
 * slots: from "2:30" to "10" there are 450 minutes of programmes, which is seven and a half hours.
 * `kind` becomes the last category, so `newscast('4 AM', 'Weather')` has the categories News,
 * Local Programming and Weather. Only the 2:30 newscast passes `firstShown`; for the others it is
 * undefined, and the guide gives them no date.
 */
const newscast = (airsAt: string, kind: string, firstShown?: FirstShown): Show => ({
  title: `KPAL 8 News @ ${airsAt}`,
  desc: `The day's stories from Port Alden and the coast, with the forecast and the roads at ${airsAt}.`,
  category: ['News', 'Local Programming', kind],
  firstShown,
})

/** All shows of the station. The times in the newscasts' titles are in the time zone of Port Alden. */
export const shows = {
  news230pm: newscast('2:30', 'Newscast', 'today'),
  news3pm: newscast('3', 'Newscast'),
  news4pm: newscast('4', 'Newscast'),
  news5pm: newscast('5', 'Newscast'),
  news10pm: newscast('10', 'Newscast'),
  news330am: newscast('3:30 AM', 'Weather'),
  news4am: newscast('4 AM', 'Weather'),
  news5am: newscast('5 AM', 'Weather'),
  news10am: newscast('10 AM', 'Community'),

  midday: {
    title: 'Midday with Mara Quill',
    desc: 'Mara Quill and her guests talk over what everybody is talking about, from school lunches to ferries.',
    category: ['Talk', 'News', 'Interview'],
    firstShown: 'today',
  },
  harbor: {
    title: 'Harbor Lights',
    desc: 'Josephine finds the letter that Théo hid in the lighthouse, and the wedding is off again.',
    category: ['Soap', 'Drama'],
    firstShown: '20190312',
    rating: 'TV-14',
  },
  kitchen: {
    title: "Abuela's Weeknight Kitchen",
    desc: 'Three suppers from one pot: lentils with chorizo, a jalapeño stew and a bread pudding.',
    category: ['Cooking', 'How-to', 'Food'],
    firstShown: '20220908',
    rating: 'TV-G',
  },
  pennies: {
    title: 'Pennies or Pounds',
    desc: 'Two families guess what things weigh, and keep what they guess right.',
    category: ['Game Show'],
    firstShown: '20240117',
    rating: 'TV-G',
  },
  nightlyWorld: {
    title: 'The Nightly World News',
    desc: 'Correspondents on four continents report the events of the day.',
    category: ['News'],
    firstShown: 'today',
  },
  spellbound: {
    title: 'Spellbound!',
    desc: 'Contestants spell their way up a ladder of ever longer words; tonight someone meets "onomatopoeia".',
    category: ['Game Show', 'Family'],
    firstShown: '20241105',
    rating: 'TV-G',
  },
  starCourier: {
    title: 'Star Courier',
    desc: 'Premieres, engagements and a visit behind the scenes of a musical about elevators.',
    category: ['Entertainment', 'Magazine'],
    firstShown: '20250311',
    rating: 'TV-PG',
  },
  lateDesk: {
    title: 'The Late Desk with Oskar Finch',
    desc: 'Oskar Finch opens with a monologue and closes with a band that plays on kitchen tools.',
    category: ['Talk', 'Comedy', 'Music'],
    firstShown: 'today',
  },
  afterMidnight: {
    title: 'Half Past Midnight',
    desc: 'Comedians improvise the end of stories that callers begin.',
    category: ['Comedy', 'Talk'],
    firstShown: '20230622',
    rating: 'TV-14',
  },
  lostAndFound: {
    title: 'Lost & Found Court',
    desc: 'Judge Imani Rook rules on a borrowed canoe that came back as two canoes.',
    category: ['Reality', 'Law'],
    firstShown: '20210504',
    rating: 'TV-PG',
  },
  salvage: {
    title: 'Salvage Yard Sisters',
    desc: 'The sisters rebuild a 1962 ice-cream van in time for the county fair.',
    category: ['Reality', 'Home Improvement', 'Collectibles'],
    firstShown: '20200219',
    rating: 'TV-PG',
  },
  shopping: {
    title: 'Better Sleep in Ten Days',
    desc: 'A paid programme about pillows and what people say of them.',
    category: ['Shopping'],
    firstShown: '20250106',
  },
  overnight: {
    title: 'Overnight Dispatch',
    desc: 'What happened while the country slept, in half an hour.',
    category: ['News'],
    firstShown: 'yesterday',
  },
  roundtable: {
    title: 'The Long Table',
    desc: 'Five reporters look back on the week in the capital and disagree about most of it.',
    category: ['News', 'Politics', 'Discussion'],
    firstShown: 'yesterday',
  },
  earlyNews: {
    title: 'Early News from the Network',
    desc: 'A first look at the markets, the weather across the country and the papers.',
    category: ['News', 'Business'],
    firstShown: 'yesterday',
  },
  breakfast: {
    title: 'Breakfast Across America',
    desc: 'Two hours of interviews, recipes and concerts on the plaza, with the headlines every half hour.',
    category: ['News', 'Talk', 'Magazine', 'Music', 'Weather'],
  },
  secondCup: {
    title: 'A Second Cup',
    desc: 'Neighbors who changed their street, and a doctor who answers questions on spring allergies.',
    category: ['Talk', 'News'],
  },
  frontPorch: {
    title: 'Front Porch with Delia and Dan',
    desc: 'Delia and Dan visit a bakery run by three generations and try to fold a croissant.',
    category: ['Talk', 'News', 'Lifestyle'],
  },

  coldWater: {
    title: 'Cold Water Precinct',
    desc: 'A diver finds a car that was reported stolen thirty years ago, and a name that nobody wants to hear.',
    category: ['Drama', 'Crime', 'Mystery'],
    firstShown: '20240926',
    rating: 'TV-14',
  },
  wardNine: {
    title: 'Ward Nine',
    desc: 'A storm cuts the power; the night shift moves eleven patients down a dark staircase.',
    category: ['Drama', 'Medical'],
    firstShown: '20241010',
    rating: 'TV-14',
  },
  theOrchard: {
    title: 'The Orchard',
    desc: 'The brothers must agree on a buyer before the frost comes. They have not spoken since the funeral.',
    category: ['Drama'],
    firstShown: '20230413',
    rating: 'TV-PG',
  },
  danceHall: {
    title: 'Saturday Dance Hall',
    desc: 'Eight couples dance the tango; one of them learned it this week.',
    category: ['Reality', 'Music', 'Dance'],
    firstShown: '20250222',
    rating: 'TV-PG',
  },
  upstairs: {
    title: 'The People Upstairs',
    desc: 'The building gets a piano. Nobody ordered it, everybody has an opinion, and it does not fit the lift.',
    category: ['Comedy'],
    firstShown: '20250116',
    rating: 'TV-PG',
  },
  northernLine: {
    title: 'Northern Line',
    desc: 'Ranger Sé Ó Briain follows a trail of cut fences to the border.',
    category: ['Drama', 'Adventure'],
    firstShown: '20241121',
    rating: 'TV-14',
  },
  closeUp: {
    title: 'Close Up: The Missing Mile',
    desc: 'For eleven years a town paid for a road that was never built. A reporter walked where it should be, found the invoices in a barn, and asked everybody who had signed them the same question.',
    category: ['News', 'Documentary', 'Magazine'],
    firstShown: '20250605',
    rating: 'TV-PG',
  },
} satisfies Record<string, Show>
