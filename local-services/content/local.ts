/*
 * Holds the raw material for local stories: eight beats, each pairing sections and topics with
 * ideas, facts and quotes. An idea is a tuple read by position, with title, summary and scene in
 * that order. The texts are patterns rather than finished copy, because slots such as {town} or
 * {n:60-180} follow the syntax that slotFiller replaces. One filler gives a slot the same value
 * wherever it meets it, so the summary, facts and quotes of a story agree on {island} or {street}
 * as long as they all go through the same filler. There is no logic or changing state here.
 */
import type { Beat } from './beat'

/**
 * Every beat below lists this section first, and the fire and rescue beat lists no other. The
 * string has to stay equal to the section that frontPage requests for its "LOCAL NEWS" group, and
 * the beats in more.ts spell it out as a literal, so a change here alone would split the local
 * stories over two sections. Extra sections such as '/traffic' or '/news/crime' are also sources
 * for the leads. The overlap causes no repeats on the front page, because a story taken for "Top
 * Stories" is skipped when "LOCAL NEWS" is filled.
 */
const path = '/news/local'

/**
 * A slot needs a lowercase name, at most one digit and an optional range, or slotFiller leaves it
 * as text. {person3} takes the third entry of the shuffled list, and if the list is too short the
 * reader sees {person}. {n:60-180} draws a number from that range and remembers it under the whole
 * slot text, so {n:6-38} in the same story is drawn separately. Keep ${n:1540-1790} in plain
 * quotes: there the dollar sign is just a price, while backticks would turn it into an
 * interpolation. A slot that opens a text or follows ". " is capitalized, so {place} also works
 * there.
 */
export const localBeats: readonly Beat[] = [
  {
    sections: [path, '/traffic', '/news/ferries'],
    topics: ['Ferries', 'Transportation'],
    ideas: [
      [
        'Ferry Tamsin back in service after three-week repair',
        'The 112-car boat returns to the {island} run {day} morning, ending weeks of one-boat service.',
        'ferry',
      ],
      [
        'Ferry riders could see a new 5:40 a.m. sailing',
        'Commuters from {island} asked for it for years. The port says it now has the crew to run it.',
        'ferry',
      ],
      [
        "'We just want to get home': {island} residents press port on canceled sailings",
        'More than {n:60-180} people packed the terminal hall to ask why the last boat keeps disappearing from the board.',
        'harbor',
      ],
      [
        'Port Alden to build covered walkway at ferry terminal',
        'Construction on the $4.2 million walkway starts in {month} and will keep foot passengers out of the rain.',
        'harbor',
      ],
      [
        'Fog halts morning ferries; two-hour waits at Lower Quay',
        'Visibility dropped below a quarter mile before sunrise. Sailings resumed at 9:15 a.m.',
        'lighthouse',
      ],
      [
        'Electric ferry passes first sea trial in Skerry Sound',
        'The hybrid boat crossed to {island} and back on batteries alone, and engineers say it had charge to spare.',
        'ferry',
      ],
      [
        'Ferry fares to rise 25 cents in {month}',
        'Multi-ride cards keep their price. The port says fuel and crew costs drove the change.',
        'ferry',
      ],
      [
        'Deckhand retires after 41 years, and one last horn for the harbor',
        '{person} worked every boat the port has owned since 1984.',
        'elder',
      ],
    ],
    facts: [
      'The port carries about 3.1 million riders a year between Lower Quay and four islands. Two boats cover the busiest run in summer, one in winter.',
      'A yard in {town} keeps spare parts for all four boats, after a broken shaft stopped service for nine days last winter.',
      'Riders can sign up for text messages when a sailing is late or canceled. The port says messages go out within ten minutes of a decision.',
      'A survey last fall found that reliability matters more to islanders than price, and that evening service matters most.',
      'About one rider in five walks on. The port wants that to be one in three by the end of the decade.',
      'Port commissioners take up the winter schedule at their next meeting, {day} at 6 p.m. in the terminal hall.',
    ],
    quotes: [
      '"People plan their lives around this boat," said {person}, who has lived on {island} for {n:6-38} years. "When it doesn\'t come, you miss work, you miss dinner, you miss the vet."',
      '"We owe riders a schedule they can trust," port operations director {person2} said. "That is the whole job."',
      '"I bring a thermos and a book," said {person3}, a nurse who commutes from the islands. "You learn patience out here."',
    ],
  },
  {
    sections: [path, '/traffic'],
    topics: ['Roads', 'Transportation'],
    ideas: [
      [
        'Overnight closures begin on {road}',
        'Crews will replace expansion joints from 9 p.m. to 5 a.m. through {day}. Expect a signed detour.',
        'highway',
      ],
      [
        'Tolle River Bridge reopens a month early',
        'Drivers have their two lanes back after contractors finished the deck ahead of schedule and under budget.',
        'bridge',
      ],
      [
        'City wants your opinion on bike lanes along {street}',
        'Three designs are on the table. One would remove {n:24-70} parking spots; another keeps them all and narrows the traffic lanes.',
        'city',
      ],
      [
        'Rollover crash on Highway 44 blocks southbound lanes near {town}',
        'Two people were taken to Alden General with injuries that are not life-threatening, troopers say.',
        'police',
      ],
      [
        'Why does that light take forever? Engineer explains the corner of {street} and Mill Road',
        'It is not your imagination: the signal gives 94 seconds to a street with almost no cars.',
        'city',
      ],
      [
        'Roundabout opens in {place}, and honking ensues',
        'The city says crashes at the corner should fall by two thirds. First, everybody has to learn to yield.',
        'highway',
      ],
      [
        'Free bus rides for riders under 18 start {day}',
        'Skerry Transit drops youth fares for good after a summer trial doubled ridership.',
        'bus',
      ],
      [
        'Pothole patrol: city filled 2,300 holes since New Year, and counting',
        'Report one with a photo and crews aim to be there within three working days.',
        'construction',
      ],
      [
        'Mudslide closes Route 611 between {town} and the coast',
        'Geologists are checking the slope before crews can start to clear it. The detour adds about 40 minutes.',
        'rain',
      ],
    ],
    facts: [
      'The county has set aside $11 million for its roads this year, roughly half of what its engineers say is needed.',
      "More than 300 people answered the county's last survey on traffic. Most asked for safer crossings before anything else.",
      'Live traffic and cameras are in this app, and KPAL 8 reports from the road every ten minutes from 5 to 7 a.m.',
      'The number of cars on the road has grown by a tenth since 2019, while the roads have stayed where they were.',
      'Skerry Transit adds six buses this year, most of them on the routes to {town}.',
      'County engineers answer questions {day} evening at the {place} branch library.',
    ],
    quotes: [
      '"Every road here was built for half the cars it carries," said county engineer {person}.',
      '"I leave at six now, and I still hit traffic," said {person2}, who drives in from {town} every morning.',
      '"We looked at five years of reports," {person} said. "The pattern was impossible to miss."',
    ],
  },
  {
    sections: [path, '/news/politics'],
    topics: ['City Council', 'Housing'],
    ideas: [
      [
        'Council approves 240 homes on old cannery site',
        'A 6-1 vote ends eleven years of debate over the waterfront lot. A quarter of the units will rent below market rate.',
        'construction',
      ],
      [
        'Rents in Port Alden fall for third straight month',
        'A typical two-bedroom now goes for ${n:1540-1790}, as hundreds of new apartments open in {place}.',
        'houses',
      ],
      [
        'Backyard cottages get a green light from city planners',
        'New rules would let most homeowners build one small second home without a hearing.',
        'houses',
      ],
      [
        'Mayor proposes $612M budget with no new taxes, "some hard choices"',
        'Library hours grow, two vacant police jobs go unfilled, and the aquarium waits another year for its roof.',
        'capitol',
      ],
      [
        'Neighbors split over plan for winter shelter in {place}',
        'The 60-bed shelter would open in a former furniture store by {month}.',
        'houses',
      ],
      [
        'Who owns the view? Harbor Hill tower fight heads back to council',
        'A developer wants fourteen floors. The neighborhood plan allows nine.',
        'city',
      ],
      [
        'City Hall clock to tick again after 12 years',
        'Volunteers rebuilt the 1911 movement on a dining table in {town}.',
        'courthouse',
      ],
      [
        'Council bans leaf blowers before 9 a.m. on weekends',
        'The measure passed after two hours of testimony and, at one point, a demonstration.',
        'houses',
      ],
    ],
    facts: [
      'The subject drew more letters to City Hall than any other this year, according to the clerk.',
      'City planners expect about 9,000 new residents over the next ten years and say the city needs roughly 480 new homes a year to keep up.',
      'Council member {person2} has asked for a new traffic study. The last one is four years old.',
      'Documents and drawings can be seen at City Hall on weekdays and on the city website.',
      'Port Alden last changed its zoning code in 2009, when the median home sold for less than half of what it brings today.',
      'The council returns to the subject {day} at 7 p.m. The meeting is open to everyone and streamed online.',
    ],
    quotes: [
      '"My kids teach here, and they can\'t afford to live here," {person} told the council. "That\'s what this is about."',
      '"It isn\'t perfect. It\'s a start, and we have waited long enough for a start," council president {person3} said.',
      '"We are not against homes," said {person4}, who has lived in {place} since 1988. "We are against being told about them last."',
    ],
  },
  {
    sections: [path, '/news/education'],
    topics: ['Schools', 'Education'],
    ideas: [
      [
        '{school} students build tiny homes, and hand over the keys',
        'The carpentry class finished its third house this year. A family of three moves in {day}.',
        'classroom',
      ],
      [
        'School board delays vote on later start times',
        'High schools would begin at 8:50 a.m. Parents say they need answers on buses and after-school care first.',
        'classroom',
      ],
      [
        "'Best day of the year': 400 fourth graders release salmon into the Tolle River",
        'They raised the fish from eggs in classroom tanks since {month}.',
        'forest',
      ],
      [
        'Teachers and Port Alden schools reach tentative contract deal',
        'The three-year agreement raises pay 4.5% in the first year. Members vote {day}.',
        'classroom',
      ],
      [
        'Free breakfast for every student, starting this fall',
        'The district says no one will have to fill in a form to eat.',
        'food',
      ],
      [
        '{school} robotics team heads to national finals with a robot named Gary',
        'Gary stacks blocks, climbs a rope and, on a bad day, unplugs itself.',
        'lab',
      ],
      [
        'Librarian of the year works out of a converted bus',
        '{person} drives {n:90-160} miles a week to bring books to {town} and the river valley.',
        'books',
      ],
      [
        'Water back on at {school} after main break',
        'Classes meet on the normal schedule {day}.',
        'classroom',
      ],
    ],
    facts: [
      'The district serves about 14,600 students in 23 schools.',
      'Money for the program comes from a levy that voters approved with 58% of the vote.',
      'Attendance has climbed back to 93%, close to where it stood six years ago.',
      'Families will hear from their school by e-mail this week. Information is available in five languages.',
      'Three other districts in Skerry County are looking at the same idea.',
      'The board meets again {day} at 6:30 p.m. at the district office on {street}. The meeting is streamed.',
    ],
    quotes: [
      '"They complain about homework. They do not complain about this," teacher {person} said.',
      '"I didn\'t think I was good at anything with my hands," said {person2}, 17. "Turns out I am."',
      '"We want to get it right more than we want to get it fast," superintendent {person3} said.',
    ],
  },
  {
    sections: [path, '/news/crime'],
    topics: ['Crime', 'Courts'],
    ideas: [
      [
        'Police seek driver after hit-and-run in {place}',
        'A 34-year-old cyclist is recovering from a broken arm. Officers are looking for a dark green pickup.',
        'police',
      ],
      [
        'Stolen totem returned to Pellan Island after 60 years',
        'An antiques dealer recognized it from a photograph and called the tribe the same day.',
        'forest',
      ],
      [
        'Jury finds former treasurer guilty of taking $410,000 from boat club',
        'Sentencing is set for {month}. The club says it will sell its launch to cover the loss.',
        'courthouse',
      ],
      [
        'Car break-ins fall by a third downtown',
        'Police credit better lighting and two officers on bicycles. Residents credit leaving nothing on the seat.',
        'city',
      ],
      [
        'Deputies rescue two kayakers, then arrest one of them',
        'He had been wanted since last summer for a string of marina burglaries, the sheriff says.',
        'harbor',
      ],
      [
        '"It sounded official": scam callers pose as county court clerks',
        'No court takes payment in gift cards. Here is what to do if the phone rings.',
        'phone',
      ],
      [
        'Man charged in {street} warehouse fire',
        'Prosecutors say security video shows him leaving minutes before the first 911 call.',
        'courthouse',
      ],
      [
        'Cold case: new DNA test names victim found near {town} in 1979',
        "The man's sister, now 81, says she never stopped looking.",
        'forest',
      ],
    ],
    facts: [
      'Detectives spoke with more than {n:12-40} people over the course of the case.',
      'Anyone with information or video is asked to call the non-emergency line at 555-0142. Callers do not have to give their name.',
      "The sheriff's office and Port Alden police worked on the case together.",
      'Police say reports of this kind are down 12% from last year, though they remain above the ten-year average.',
      'The next hearing in Skerry County Superior Court is set for {day}.',
    ],
    quotes: [
      '"Somebody saw something," Sgt. {person} said. "Even a small detail can help."',
      '"We are relieved, and we are tired," said {person2}, speaking for the family.',
      '"It changes how you lock your door," said {person3}, who lives in {place}.',
    ],
  },
  {
    sections: [path],
    topics: ['Fire', 'Rescue'],
    ideas: [
      [
        'Crews contain brush fire above {town}; evacuation order lifted',
        'The fire burned {n:40-320} acres of grass and scrub. No homes were lost.',
        'fire',
      ],
      [
        'Family of five escapes house fire in {place} thanks to smoke alarm',
        'The alarm was installed two weeks ago in a free fire department program.',
        'fire',
      ],
      [
        'Firefighters free dog from storm drain after four hours',
        'Biscuit, a terrier mix, came out muddy and hungry. His owner came out in tears.',
        'dog',
      ],
      [
        'Hiker found safe on Mount Halvor after two nights out',
        '{person}, 58, built a shelter from branches and followed a creek to a logging road.',
        'mountains',
      ],
      [
        'Burn ban takes effect across Skerry County at noon',
        'Campfires are out, gas stoves are fine. The ban lasts until the first soaking rain.',
        'forest',
      ],
      [
        'New fire boat arrives in Port Alden',
        'It pumps 7,000 gallons a minute and replaces a vessel launched in 1968.',
        'harbor',
      ],
      [
        'Volunteer firefighters wanted: {town} down to nine',
        'The department needs 20 to keep a crew on call around the clock.',
        'fire',
      ],
    ],
    facts: [
      "The county's fire districts answer about 21,000 calls a year, two thirds of them medical.",
      'Free smoke alarms are handed out at every fire station, with help to put them up.',
      'It has been the driest year since 2015, and crews have been out more often than in any other.',
      'Search and rescue teams ask hikers to leave a note with their route and the hour they plan to be back.',
      'The {town} district trains every Tuesday night and lets people watch.',
      'An open house {day} from noon to 4 p.m. lets children try the hose.',
    ],
    quotes: [
      '"Ten more minutes and we would be having a very different conversation," battalion chief {person2} said.',
      '"I heard the beeping and thought it was the toast," said {person3}. "It was not the toast."',
      '"Out here, your neighbor is your fire department," said {person4}.',
    ],
  },
  {
    sections: [path, '/news/environment'],
    topics: ['Wildlife', 'Environment'],
    ideas: [
      [
        'Newborn orca spotted with pod off {island}',
        'Researchers say the calf looks healthy and is keeping up with its mother.',
        'orca',
      ],
      [
        'Seal pup naps on kayak dock, closes it for a day',
        'Please keep 100 yards away, volunteers say. Mom is usually nearby.',
        'harbor',
      ],
      [
        'Eelgrass is back in Kettle Bay, and so are the herring',
        'Ten years after the mill closed, divers count four times as many plants.',
        'beach',
      ],
      [
        'Black bear tours {place}, ignores everyone',
        'It climbed one fence, tipped three bins and left by way of the golf course.',
        'forest',
      ],
      [
        'Beach closed to shellfish harvest after sewage spill near {town}',
        'Health officials will test the water every day. The closure covers about two miles of shoreline.',
        'beach',
      ],
      [
        'Old-growth grove on Mount Halvor protected for good',
        'A land trust raised $3.8 million to buy 310 acres that were headed for auction.',
        'forest',
      ],
      [
        'King tides to push water over the seawall {day} and {day2}',
        'Move your car from the lower lots, the harbor master says, and bring a camera.',
        'storm',
      ],
      [
        'Wind farm proposal would put 32 turbines off the coast',
        'Fishing families and climate groups both came to the first hearing, and both had questions.',
        'wind',
      ],
    ],
    facts: [
      'Volunteers with the Skerry Sound Watch have kept count since 1996. They log every sighting by time, place and weather.',
      'The water is about two degrees warmer than it was in the 1980s, according to buoys run by the state university.',
      'Port Alden has set aside $1.4 million for shoreline and trail work this year, most of it from a fund that polluters pay into.',
      'If you find an animal that seems hurt or alone, call the wildlife line at 555-0118 and do not touch it.',
      'Skerry County has 212 miles of shoreline, and more than half of it is open to the public.',
      'A guided walk along the shore is planned for {day} at low tide.',
    ],
    quotes: [
      '"It stops people in their tracks, every time," said biologist {person}.',
      '"Nature does the work if you stop getting in the way," said {person2}, who has led the shoreline group for {n:5-22} years.',
      '"My grandfather fished here, then nobody did," said {person3}. "Now my daughter does."',
    ],
  },
  {
    sections: [path, '/news/community'],
    topics: ['Community', 'People'],
    ideas: [
      [
        '92-year-old finishes 40th Harbor Run, beats her own time',
        '{person} says the secret is oatmeal, hills and holding a grudge.',
        'elder',
      ],
      [
        'Neighbors rebuild playground in {place} over one weekend',
        'Two hundred people, nine pickup trucks and {n:30-70} pizzas later, the swings are up.',
        'houses',
      ],
      [
        'Lost wedding ring found in clam bucket, returned 19 years later',
        'The inscription led a retired mail carrier straight to the right porch.',
        'beach',
      ],
      [
        'Harbor Lights festival returns with 80 boats and a very large inflatable crab',
        'The parade leaves Gull Landing at 7 p.m. {day}. Best free view: the breakwater.',
        'harbor',
      ],
      [
        'Food bank asks for diapers, rice and drivers',
        'Demand is up {n:12-28}% since last winter. Shelves in {town} were empty for two days.',
        'market',
      ],
      [
        'Barber gives free haircuts before first day of school',
        '{person} and four friends set up chairs in a parking lot on {street}. The line went around the block.',
        'portrait',
      ],
      [
        'One bench, 300 letters: the mailbox at Signal Hill that strangers write to',
        'Someone answers every letter. Nobody knows who.',
        'sunset',
      ],
      [
        'Farmers market moves indoors for winter',
        'Find {n:30-55} stands in the old ferry shed from 9 a.m. to 2 p.m. on Saturdays.',
        'market',
      ],
      [
        'Meet the cat who runs the {town} post office',
        'Stamps weighs 17 pounds and has opinions about packages.',
        'cat',
      ],
    ],
    facts: [
      'It began with a note on the grocery store bulletin board in {place} and a handful of replies.',
      'Local businesses pitched in, as they tend to here. {business} sent coffee and a van.',
      'Port Alden has more than 200 clubs and volunteer groups, one for every 290 people.',
      'KPAL 8 viewers have sent in more than a hundred pictures and messages since the story first aired.',
      'Do you know someone we should meet? The next Neighbor of the Month is named in {month}.',
    ],
    quotes: [
      '"You come for an hour, and then it\'s dark," said {person2}, sleeves rolled up.',
      '"I moved here knowing nobody," {person3} said. "Now I can\'t buy milk without a 20-minute chat."',
      '"It\'s a small thing," said {person4}. "Most things are."',
    ],
  },
]
