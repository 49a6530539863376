/*
 * Supplies the beats for weather, business and health, along with the ideas for sponsored stories.
 * The beats have the same shape as those in local.ts, and each also lists '/news/local', so their
 * subjects count as local news besides having a section of their own. Sponsored ideas are separate
 * tuples without facts, quotes, topics or sections. They put the sponsor first, which moves the
 * scene from index 2 of an ordinary idea to index 3, and their scene type is taken from Beat so
 * that both lists accept the same scenes. Their texts contain no slots.
 */
import type { Beat } from './beat'
import { meteorologist } from './places'

/**
 * Two kinds of placeholder meet in these texts. ${meteorologist} in backticks is resolved once,
 * when the module loads, so the chief meteorologist has the same name in every story. Slots such
 * as {day} have no dollar sign and stay in the string until slotFiller replaces them, with values
 * chosen per filler. In the Boatworks idea, {person} in the summary and {person} in the first
 * business quote therefore become the same owner under one filler, while {person2} is somebody
 * else. A range works as in {n:400-900}, which might become 612, written without a thousands
 * separator. The readonly type blocks changes to the array at compile time only.
 */
export const moreBeats: readonly Beat[] = [
  {
    sections: ['/weather', '/news/local'],
    topics: ['Weather', 'Forecast'],
    ideas: [
      [
        'Sandbags are free at three fire stations',
        'Bring a shovel and a friend. Each household can take 20.',
        'rain',
      ],
      [
        'Why the lights go out on Signal Hill first',
        'Its power lines run between the oldest trees in town.',
        'storm',
      ],
      [
        'First snow of the season dusts Harbor Hill',
        'It was gone by lunch. We have the pictures.',
        'mountains',
      ],
      [
        'Why our fog smells like the sea (and sometimes like cookies)',
        `Chief meteorologist ${meteorologist} answers your questions.`,
        'lighthouse',
      ],
      [
        'Atmospheric river aims at Skerry County: what to do before {day}',
        'Clear the drain, charge the phone, move the car.',
        'radar',
      ],
      [
        'Viewer photos: the sunset that stopped traffic',
        'More than {n:400-900} of you sent one. Here are 25.',
        'sunset',
      ],
      [
        'Tolle River crests below flood stage',
        'The warning ended at 6 a.m. Low fields stay under water.',
        'bridge',
      ],
      [
        'Warmest day in weeks brings crowds to the beach',
        'The ice cream stand sold out by 3:10 p.m.',
        'beach',
      ],
      ['Frost tonight in the valleys', 'Cover the tomatoes. Bring in the basil.', 'farm'],
    ],
    facts: [
      'Rain totals of one to two inches are common at this time of year, with more on west-facing slopes.',
      'The KPAL 8 First Forecast team updates the hourly forecast in this app every 15 minutes.',
      'Drivers over Halvor Pass should carry chains from November on.',
      'Send your weather pictures through the app. The best one opens the {day} newscast.',
    ],
    quotes: [
      `"It isn't the strongest storm of the year. It is the one after you took the furniture out," meteorologist ${meteorologist} said.`,
      '"I measure it with a coffee can," said {person2}, who has reported rain from {town} since 1987.',
    ],
  },
  {
    sections: ['/money', '/news/local', '/news/business'],
    topics: ['Business', 'Money'],
    ideas: [
      ['{business} to open second shop in {place}', 'Hiring for {n:12-34} jobs starts {day}.', 'city'],
      [
        'Shipyard wins contract for two research vessels',
        'The order keeps {n:180-320} people at work for three years.',
        'factory',
      ],
      ['Downtown vacancy falls to six-year low', 'Small shops, not chains, take most of the space.', 'city'],
      [
        'Airport adds nonstop flights to three cities',
        'The first plane leaves {day} at 6:10 a.m.',
        'airport',
      ],
      ['Dairy that delivers by bicycle breaks even', 'Milk in glass bottles, at your door by 7 a.m.', 'farm'],
      [
        'Property tax bills are in the mail. Read the back page',
        'Seniors and veterans may qualify for a cut of up to {n:20-60}%.',
        'houses',
      ],
      [
        'Skerry Boatworks hands the company to its workers',
        'Owner {person} turned down two higher offers.',
        'harbor',
      ],
    ],
    facts: [
      "The county's jobless rate stands at 3.9%, down from 4.6% a year ago.",
      'The port expects about 300 new jobs in the county this year.',
      'The average small business in town is 17 years old and has six employees.',
      'The job center on {street} keeps a list of openings and holds a fair {day}.',
    ],
    quotes: [
      '"You meet your customers at the grocery store here," {person} said. "It keeps you honest."',
      '"We did the math on a napkin. We still have the napkin," said shop owner {person2}.',
    ],
  },
  {
    sections: ['/news/health', '/news/local'],
    topics: ['Health'],
    ideas: [
      [
        "Alden General opens 24-bed children's wing",
        'Parents can sleep in the room. So can one stuffed animal of any size.',
        'hospital',
      ],
      ['Free clinic in {town} needs dentists', 'The wait for an appointment is {n:5-11} weeks.', 'hospital'],
      [
        'Blood supply "critically low" after storm cancels drives',
        'Type O donors can walk in on {street} every day this week.',
        'hospital',
      ],
      [
        'Island gets its first full-time doctor in 14 years',
        'Dr. {person} arrives with a dog, a boat and a portable X-ray.',
        'ferry',
      ],
      [
        'Cold-water swimmers swear by it. Does it work?',
        'We asked a cardiologist, a coach and a man in a wool hat.',
        'beach',
      ],
      [
        'Smoke from inland fires reaches Port Alden',
        'Air is unhealthy for sensitive groups until {day}.',
        'fire',
      ],
    ],
    facts: [
      'Alden General treats about 52,000 emergency patients a year.',
      "Care at the county's clinics is free for anyone without insurance, and no one asks for papers.",
      'Call the nurse line at 555-0177 before you drive in.',
      'Free check-ups are offered {day} at the {place} community center.',
    ],
    quotes: [
      '"People here wait too long, because they don\'t want to bother anyone," nurse {person} said.',
      '"I brought a book and left with a flu shot," said {person2}.',
    ],
  },
]

/** Sponsor, title, summary and scene of the sponsored stories that appear between the station's own stories. */
export const sponsoredIdeas: readonly (readonly [string, string, string, Beat['ideas'][number][2]])[] = [
  [
    'Skerry Credit Union',
    '7 questions to ask before you refinance',
    'A local lender on points, fees and patience.',
    'houses',
  ],
  [
    'Alden Windows & Doors',
    'Drafty house? Start with the north side',
    'Small fixes that pay for themselves by spring.',
    'houses',
  ],
  [
    'Visit Tamsin Island',
    'Three days, two ferries, one perfect pie',
    'The off-season escape that locals keep to themselves.',
    'ferry',
  ],
  [
    'Port Alden Community College',
    'Become an electrician in 18 months',
    'Evening classes start in January.',
    'classroom',
  ],
  ['Harbor Hearing', 'What your ears are trying to tell you', 'A free test takes 12 minutes.', 'portrait'],
  [
    'Tolle Valley Farms',
    'Build a better holiday cheese board',
    'Start with something that smells a little wrong.',
    'food',
  ],
]
