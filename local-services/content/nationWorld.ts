import type { Beat } from './beat'

const path = '/news/nation-world'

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
      'The vote was 61-38, with a dozen members crossing party lines.',
      'Analysts expect the measure to cost about $9 billion a year over the first decade.',
      'Similar bills failed in each of the last three sessions.',
      'States would have until next year to write their own rules.',
      'A poll last month found that two in three adults support the idea, though far fewer had heard of the bill itself.',
    ],
    quotes: [
      '"No one got everything, and everyone got something," Sen. {person} told reporters.',
      '"This is a bill for a photograph," said Rep. {person2}, who voted no. "The money isn\'t there."',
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
      'Economists had expected a slightly higher figure.',
      'Prices are still about 20% above where they were five years ago, which is why relief is hard to feel.',
      'The agency publishes the next report on the second {day} of the month.',
      "Consumers can check a product's number on the safety commission's site or by phone.",
      'Small businesses get an extra year to comply.',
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
      'Officials gave the figures at a news conference and said they could change.',
      'The region has seen little rain since {month}, and rivers run at half their usual depth.',
      'Talks resume next week. Both sides have agreed to keep observers in place.',
      "The country's weather service raised its warning to the second-highest level overnight.",
      'Travelers should check with their airline before leaving for the airport.',
    ],
    quotes: [
      '"For the first time in months we slept," {person} said by phone.',
      '"We have maps of the moon that were better than our maps of this valley," archaeologist {person2} said.',
      '"It is a good day, and tomorrow the work starts," said {person3}, who speaks for the relief agency.',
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
        'fire',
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
      'The findings were published {day} and have been reviewed by other scientists.',
      'The mission cost $118 million, a tenth of what a similar trip cost 20 years ago.',
      'A second team is repeating the experiment with ten times as many people.',
      'The best view comes around midnight, when the sky is darkest. No equipment is needed.',
    ],
    quotes: [
      '"We cried, we hugged, and then we checked the battery," flight director {person} said.',
      '"It is the kind of result you check four times before telling anyone," said {person2}, who led the study.',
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
      'More than {n3:40-260},000 homes and businesses were without power as of early afternoon.',
      'The governor declared an emergency, which frees state money for overtime and equipment.',
      'Crews from six states are on their way to help.',
      'Officials ask people to stay off the roads until plows and tow trucks have passed.',
      'No deaths have been reported.',
    ],
    quotes: [
      '"You can replace a couch," said {person}, loading photo albums into a minivan.',
      '"We have done this before. That doesn\'t make it fun," Mayor {person2} said.',
      '"If you can read this, charge your phone," the sheriff\'s office wrote.',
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
        'portrait',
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
      'About 8,200 people took part in the study over four years.',
      'Talk to a doctor before changing a treatment.',
      'Most insurance plans cover the cost in full.',
      'Side effects were mild and passed within two days for most people.',
    ],
    quotes: [
      '"The best exercise is the one you will do tomorrow, too," Dr. {person} said.',
      '"I heard the birds," said {person2}, 74. "I had forgotten about the birds."',
      '"This is not a cure. It is a seat belt," said Dr. {person3}, who treats children with allergies.',
    ],
  },
]
