/*
 * Supplies the raw text from which national and world news stories are generated. Each beat joins
 * section paths and topics with ideas, facts and quotes. The newsroom flattens the ideas of its
 * joined beat lists, shuffles them and turns them into dated stories, filling the slots in braces
 * with values. The facts and quotes stay attached to the story through its beat, as the source of
 * a generated body. Nothing here runs beyond building the array, so the wording, the slots and the
 * order of the entries are what decide the result.
 */
import type { Beat } from './beat'

/**
 * Comes first in the sections of each beat below, and the first section becomes part of a story's
 * URL. The newsroom's add() compares it with the requested section by strict equality, so a
 * changed spelling or a trailing slash here would make an added story fall back to the first beat
 * of the whole joined list. The Explore menu repeats the same path as a literal, so the two have
 * to change together. Beats with a second path also show up there: a politics story is listed
 * under both /news/nation-world and /news/politics.
 */
const path = '/news/nation-world'

/**
 * An idea is a tuple of title, summary and scene, read by position. A title containing "{" enters
 * three rounds, others one: the first beat has 11 ideas, two with such titles, so it yields at
 * most 15 drafts. Repeated finished titles are dropped. Rewording a title changes its random seed,
 * and with it the filled values and the story's id. Keep the strings in plain quotes: in
 * backticks, a dollar sign before a slot, as in ${n:38-94}, would start an expression. Stories
 * share these section and topic arrays, so they must not be mutated. When add() gets no summary,
 * it uses the beat's first fact.
 */
export const nationWorldBeats: readonly Beat[] = [
  {
    sections: [path, '/news/politics'],
    topics: ['Politics', 'Nation'],
    ideas: [
      [
        'Senate passes bridge repair bill after all-night session',
        'The ${n:38-94} billion package now goes to the House, where a vote could come by {day}.',
        'capitol',
      ],
      [
        'What the new postal rules mean for your packages',
        'Rural deliveries slow by a day in some places, while small parcels get a flat price.',
        'capitol',
      ],
      [
        'Lawmakers agree on kids\' online privacy bill, with "miles to go"',
        'Apps would have to turn off tracking for users under 16 unless a parent turns it on.',
        'phone',
      ],
      [
        'Shutdown clock: five questions about what closes and what stays open',
        'Parks, passports, paychecks. Here is what changes if Congress misses the deadline.',
        'capitol',
      ],
      [
        'Supreme Court to hear case on who owns the rain',
        'Three states disagree over water that falls in one and is used in another.',
        'courthouse',
      ],
      [
        'Early voting lines "shorter than at the coffee shop," officials say',
        'More counties now mail ballots to every voter. Turnout is up where they do.',
        'ballot',
      ],
      [
        'Governors of nine states sign wildfire pact',
        'Crews and aircraft will cross state lines without waiting for a formal request.',
        'fire',
      ],
      [
        'Federal workers get {n:2-4}.{n2:1-9}% raise in draft budget',
        'Unions call it a start. Budget hawks call it something else.',
        'capitol',
      ],
      [
        'Town in the Plains elects mayor by coin toss after tie',
        'Both candidates had {n:210-640} votes. Both brought a lucky coin.',
        'ballot',
      ],
      ['Passport wait drops to {n:2-4} weeks', 'A new online form cut the paperwork in half.', 'airport'],
      [
        'Lawmakers want daylight saving time gone. Again',
        'The bill has passed the Senate before, and then ran out of time.',
        'sunset',
      ],
    ],
    facts: [
      'The change has been in the works for almost three years.',
      'Analysts put the cost at about $9 billion a year over the first decade.',
      'Similar ideas failed in each of the last three sessions.',
      'A poll last month found that two in three adults like the idea, though far fewer had heard of it.',
      'The next step comes {day}, when a committee meets in public.',
    ],
    quotes: [
      '"No one got everything, and everyone got something," Sen. {person} told reporters.',
      '"This is a plan for a photograph," said Rep. {person2}. "The money isn\'t there."',
      '"Read the footnotes," said {person3}, who teaches public policy. "The footnotes are where it lives."',
    ],
  },
  {
    sections: [path, '/money'],
    topics: ['Economy', 'Consumer'],
    ideas: [
      [
        'Grocery prices level off, but eggs have other plans',
        'Inflation slowed to {n:2-3}.{n2:1-8}% last month. Shoppers feel it in some aisles and not in others.',
        'market',
      ],
      [
        'Mortgage rates dip below 6% for first time in two years',
        'Lenders say phones started to ring within the hour.',
        'houses',
      ],
      [
        'Recall: 1.2 million space heaters could overheat',
        'Unplug models HX-20 to HX-26 made before {month}. The maker offers a refund.',
        'factory',
      ],
      [
        'Airlines must now refund canceled flights "automatically"',
        'No more vouchers by default. Here is what to do if the money does not arrive.',
        'airport',
      ],
      [
        'Stocks close at record as chip makers rally',
        'The broad index rose 1.3%. Energy shares fell.',
        'trading',
      ],
      [
        'Is it time to cancel that subscription? Most people pay for three they forgot',
        'A new rule makes leaving as easy as signing up: one click in, one click out.',
        'phone',
      ],
      [
        'Hiring picks up: employers add {n:140-240},000 jobs',
        'Health care and construction led. Pay rose faster than prices for the eighth month.',
        'construction',
      ],
      [
        'Gas drops under $3 in 22 states',
        'Drivers on the coast still pay more. Refinery repairs are to blame, analysts say.',
        'highway',
      ],
      [
        'Toy recall: magnets in {n:80-240},000 sets can come loose',
        'Take them away from children and ask for a refund.',
        'factory',
      ],
      [
        'Banks must refund fraud victims faster under new rule',
        'Customers get their money back within {n:5-10} days while the bank looks into it.',
        'phone',
      ],
      [
        'Why everyone is suddenly buying {n:10-20}-year-old cars',
        'New ones cost too much, and old ones refuse to die.',
        'highway',
      ],
    ],
    facts: [
      'Analysts had expected the news later in the year.',
      'Prices are still about 20% above where they were five years ago, which is why relief is hard to feel.',
      "Consumers can check products, banks and sellers on the commission's site or by phone.",
      'The effect will be felt first in larger cities, then everywhere else.',
      'New figures come out on the second {day} of the month.',
    ],
    quotes: [
      '"The direction is right, the speed is not," economist {person} said.',
      '"I make a list, and then I make it shorter," said {person2}, a father of three, outside a supermarket.',
      '"Keep the receipt. Take a picture of the receipt," consumer advocate {person3} said.',
    ],
  },
  {
    sections: [path],
    topics: ['World'],
    ideas: [
      [
        'Cease-fire holds for second week as aid trucks cross border',
        'Relief groups say {n:90-240} trucks arrived {day}, the most since fighting began.',
        'highway',
      ],
      [
        'Night trains are back in Europe, and they are full',
        'New sleeper routes sold out within days. Airlines have noticed.',
        'bus',
      ],
      [
        'Volcano erupts in the North Atlantic; flights rerouted',
        'Ash reached 22,000 feet. No one lives within ten miles of the crater.',
        'mountains',
      ],
      [
        'World leaders sign treaty to protect high seas from trawling',
        'The agreement covers waters that belong to no country, almost half of the planet.',
        'storm',
      ],
      [
        'Earthquake shakes islands in South Pacific; tsunami watch canceled',
        'The magnitude 6.8 quake struck far offshore. Damage reports are light so far.',
        'beach',
      ],
      [
        'Lost city mapped under jungle, "larger than anyone dreamed"',
        'Lasers mounted on a small plane found 6,000 buildings in a place marked empty on every map.',
        'forest',
      ],
      [
        "Baker wins world's best baguette with sourdough from 1957",
        'The judges tasted {n:120-210} loaves in one morning.',
        'food',
      ],
      [
        'Drought empties canal; ships wait two weeks to cross',
        'Expect delays for furniture, fruit and holiday toys.',
        'harbor',
      ],
      [
        'Tallest wooden tower opens its doors',
        'The {n:24-31}-story building smells, visitors say, like a sauna.',
        'construction',
      ],
      [
        'Fishermen rescue {n:14-60} people from sinking ferry at night',
        'They heard shouting over the engine and turned around.',
        'storm',
      ],
      [
        'Island nation runs on wind alone for a whole month',
        'The last diesel generator was switched off on a {day}.',
        'wind',
      ],
    ],
    facts: [
      'Reporters from {n:14-50} countries were there.',
      'Officials gave the figures at a news conference and said they could still change.',
      'By noon it was the most-read story in the country.',
      'Travelers with questions can call the embassy around the clock.',
      'A longer report airs {day} on KPAL 8 News at 6.',
    ],
    quotes: [
      '"We talked about nothing else at breakfast," {person} said by phone.',
      '"I have waited thirty years to see this," said {person2}, who traveled there from Port Alden.',
      '"Today is today," said {person3}, a teacher. "Tomorrow the work starts."',
    ],
  },
  {
    sections: [path, '/news/science'],
    topics: ['Science', 'Space'],
    ideas: [
      [
        'Moon lander touches down, sends first picture: "It\'s very gray"',
        'The refrigerator-size craft will look for ice in a crater that never sees the sun.',
        'space',
      ],
      [
        'Northern lights possible tonight as far south as Oregon',
        'A strong solar storm arrives after 10 p.m. Get away from city lights and look north.',
        'space',
      ],
      [
        'Telescope finds planet with two sunsets a day',
        'It circles a pair of stars {n:70-190} light-years away.',
        'space',
      ],
      [
        'New battery charges in six minutes, survives 10,000 cycles',
        'Researchers swapped a rare metal for something found in table salt.',
        'lab',
      ],
      [
        'AI hears pneumonia in a cough, study finds',
        'A phone app caught nine in ten cases. Doctors say it should help them, not replace them.',
        'phone',
      ],
      [
        'Why we yawn when others do (you may be yawning now)',
        'Scientists watched {n:300-900} people watch other people yawn.',
        'lab',
      ],
      [
        'Space station gets new solar wings after seven-hour spacewalk',
        'One astronaut lost a pair of pliers, which now circle the Earth every 92 minutes.',
        'space',
      ],
      [
        'Oldest known campfire found in cave, with leftovers',
        'Someone grilled fish there some 780,000 years ago.',
        'mountains',
      ],
      [
        'Whales have names for each other, recordings suggest',
        'Researchers played one back, and one whale answered.',
        'orca',
      ],
      [
        'Meteor lights up sky over {n:4-9} states',
        'It was the size of a washing machine and burned up in seven seconds.',
        'space',
      ],
    ],
    facts: [
      'The work took seven years and $18 million, most of it public money.',
      'The findings have been reviewed by other scientists, two of whom had bet against them.',
      'A second team is doing it all again, with ten times the data.',
      'Schools can order a free poster and lesson plan.',
      'The lead researcher speaks {day} evening at Skerry County College. Admission is free.',
    ],
    quotes: [
      '"We cried, we hugged, and then we checked the numbers again," {person} said.',
      '"It is the kind of result you check four times before telling anyone," said {person2}, who led the work.',
      '"The universe keeps doing things we said it couldn\'t," astronomer {person3} said.',
    ],
  },
  {
    sections: [path],
    topics: ['Nation', 'Weather'],
    ideas: [
      [
        'Tropical storm gains strength in Gulf; evacuations begin',
        'Forecasters expect landfall late {day}. Coastal counties have opened {n:20-60} shelters.',
        'storm',
      ],
      [
        'Snow buries Great Lakes towns under five feet',
        'Roofs creak, schools close and one man skis to his second-floor window.',
        'mountains',
      ],
      [
        'Train derails in Midwest; no injuries, lots of corn',
        'Forty cars left the track near a farm town. Cleanup will take a week.',
        'farm',
      ],
      [
        'Heat dome settles over Plains, 61 million under alerts',
        'Nights bring little relief. Check on neighbors who live alone.',
        'sunset',
      ],
      [
        'Coal town turns mine into underground concert hall',
        'The first show sold out in nine minutes. The temperature is 54 degrees all year.',
        'concert',
      ],
      [
        'Lost hiker found after phone battery hits 1%',
        'He used it to send a picture of a mountain. A ranger knew the mountain.',
        'mountains',
      ],
      [
        'Small plane lands on interstate, taxis to gas station',
        'No one was hurt. The pilot bought a coffee and waited for the police.',
        'airport',
      ],
      [
        'National parks drop entry fee on eight days this year',
        'Mark {month} 14 first: it is also a full moon.',
        'mountains',
      ],
      ['Town hires llamas to mow its park', 'They cost less than a mower and draw a bigger crowd.', 'farm'],
      [
        'Flash floods close {n:30-90} miles of interstate',
        'Crews say the road will take days to dry and weeks to fix.',
        'rain',
      ],
    ],
    facts: [
      'The last time anything like it happened there was in 1983.',
      'The state sent a team to have a look, and the team sent for more people.',
      'Neighbors brought soup, shovels and advice.',
      'Officials ask people not to drive there just to take pictures.',
      'The town council meets {day} to talk about what it means.',
    ],
    quotes: [
      '"You don\'t see that every day, and I have had a lot of days," said {person}, 81.',
      '"We are ready for almost anything," Mayor {person2} said. "This was the almost."',
      '"Please stop calling 911 to ask if it is true," the sheriff\'s office wrote.',
    ],
  },
  {
    sections: [path, '/news/health'],
    topics: ['Health'],
    ideas: [
      [
        'Flu season starts early; vaccine is "a good match," doctors say',
        'It takes two weeks to work. Pharmacies offer it without an appointment.',
        'hospital',
      ],
      [
        'Ten minutes of walking after dinner does more than you think',
        'Blood sugar fell by a {n:12-30}% margin in people who went around the block.',
        'sunset',
      ],
      [
        'Hearing aids without a prescription: what to know before you buy',
        'Prices start at $99. Here is what separates a good one from a bad one.',
        'elder',
      ],
      [
        'Nurse shortage eases as more men join the profession',
        'Applications to nursing schools rose {n:8-19}% this year.',
        'hospital',
      ],
      [
        'Screen time before bed: a study with good news for readers',
        'Paper wins. But a dim, warm screen came surprisingly close.',
        'books',
      ],
      [
        'First pill for peanut allergy wins approval',
        'Children take it daily. It does not make peanuts safe, but it makes accidents less dangerous.',
        'hospital',
      ],
    ],
    facts: [
      'Researchers at three universities looked at data from 8,200 people.',
      'Talk to a doctor before changing a treatment.',
      'Most insurance plans cover the cost in full or in part.',
      'Experts warn of products sold online that promise the same and do nothing.',
      'Send us your questions. A doctor answers them {day} on KPAL 8 News at noon.',
    ],
    quotes: [
      '"The best medicine is the one you will still take next week," Dr. {person} said.',
      '"My doctor said it, my wife said it, and now the TV says it," said {person2}, 74.',
      '"Good news in medicine comes in small steps. This is one," said Dr. {person3}.',
    ],
  },
]
