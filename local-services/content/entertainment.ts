/*
 * Supplies the raw texts for entertainment stories as five beats: music, screen, food, arts and
 * celebrities. There is no logic here; the data takes effect through the code that reads it. An
 * idea gives a story its title, summary and scene, while bodyHtml draws on the facts and quotes of
 * the same beat for the paragraphs. Since any idea can meet any fact or quote of its beat, each
 * text has to make sense next to all the others.
 */
import type { Beat } from './beat'

/**
 * Stands first in every beat below, and the first section is the one that goes into a story's URL.
 * Food stories therefore have their URLs under entertainment although they are also listed in
 * "/news/food". Putting another section first would change the URLs of that beat's stories. Where
 * a story has this path as its first section, bodyHtml also looks here for the "Read more" link,
 * so a food story can point to a concert.
 */
const path = '/news/entertainment'

/**
 * Each beat has three undated facts and one with {day}, so bodyHtml prints three paragraphs,
 * closes with the dated fact and has none left for a list. A slot repeated within a story names
 * the same person, so another speaker needs another slot, such as {person2}. Keep ordinary quotes
 * around "${n:3-9}": there the dollar sign is plain text, but backticks would make it a template
 * expression. Ranges must fit their wording: "{n:6-14}th" works up to 14th, while 21 would read
 * "21th".
 */
export const entertainmentBeats: readonly Beat[] = [
  {
    sections: [path, '/news/entertainment/music'],
    topics: ['Music'],
    ideas: [
      [
        'Harbor Sounds lineup is out: {n:34-60} bands, three stages, one barge',
        'Day passes go on sale {day} at 10 a.m. Kids under 12 get in free.',
        'concert',
      ],
      ['Singer stops show to help fan propose', 'She said yes. So did the drummer, loudly.', 'concert'],
      [
        'Symphony plays video game music, sells out in an hour',
        'The orchestra added a second night for {day2}.',
        'concert',
      ],
      [
        'Port Alden duo lands on late-night TV with song written on a ferry',
        'The horn you hear in the chorus is real.',
        'ferry',
      ],
      [
        'Vinyl night at {business}: bring a record, leave with a friend',
        'The rule is simple: you must play the B-side, too.',
        'portrait',
      ],
      [
        'Choir of 500 strangers fills train hall with one song',
        'They had 40 minutes to learn it.',
        'concert',
      ],
      [
        '"Slow Tide" tops album chart for sixth week',
        '{person} recorded it in a lighthouse with a broken heater.',
        'lighthouse',
      ],
      ['{person} to play {town} on solo tour', 'One guitar, one chair, {n:300-900} seats.', 'concert'],
      [
        'Song of the week: "Rain on {street}"',
        'A Port Alden band wrote it at a bus stop. You can tell.',
        'rain',
      ],
      ['Free concert series returns to {place}', 'Bring a blanket every {day} through September.', 'sunset'],
      [
        'Piano left on a beach near {town} still in tune, mostly',
        'Dozens of people have played it. Nobody has claimed it.',
        'beach',
      ],
    ],
    facts: [
      'Live music brings about ${n:3-9} million a year to local businesses.',
      'Port Alden has eleven stages, if you count the one on the barge.',
      'Part of every ticket pays for music lessons in public schools.',
      'KPAL 8 plays a local song at the end of every {day} newscast.',
    ],
    quotes: [
      '"You can\'t rehearse a room like that," {person} said.',
      '"We started in my mom\'s garage," bassist {person2} said. "We still owe her a garage."',
      '"I came for the first band and stayed for the weekend," said {person3} of {town}.',
    ],
  },
  {
    sections: [path, '/news/entertainment/movies'],
    topics: ['Movies', 'Television'],
    ideas: [
      [
        'Review: "The Long Ferry" is quiet, funny and worth the rain',
        'A crossing that should take an hour takes two, and you will not want it to end.',
        'cinema',
      ],
      [
        'Film crew turns {street} into 1950s. Here is where to look',
        'Vintage cars arrive {day}. Extras are still wanted, and hats are a plus.',
        'cinema',
      ],
      [
        'Lantern Theater reopens with popcorn recipe from 1938',
        'The secret, the owner says, is time. And coconut oil.',
        'cinema',
      ],
      [
        'Weekend streaming guide: a heist, a baking show and 11 hours of trains',
        'Plus the documentary everyone at work will talk about {day}.',
        'cinema',
      ],
      [
        'Award nominations: small-budget films lead the pack',
        'One of them was shot on a phone in {n:11-29} days.',
        'cinema',
      ],
      ['"Night Harbor" renewed for third season', 'The detective comes back. So does the parrot.', 'city'],
      [
        'Stunt double retires after {n:280-460} car crashes',
        '{person} drives a minivan at home. Slowly.',
        'highway',
      ],
      ['What to watch this {day}', 'One new thing, one old thing, one thing to fall asleep to.', 'cinema'],
      ['Box office: ghost story beats superhero', 'It cost {n:20-60} times less to make.', 'cinema'],
      ['Drive-in near {town} opens for the season', 'Tune your radio and turn off your lights.', 'cinema'],
    ],
    facts: [
      'Port Alden has four movie theaters and, on most nights, more critics than seats.',
      'Reviews, trailers and show times are in the Entertainment section of this app.',
      'Shooting in the state has doubled since lawmakers passed a tax credit.',
      'Tickets for the {day} matinee cost $7 all winter.',
    ],
    quotes: [
      '"I like a movie you can hear the weather in," director {person2} said.',
      '"I\'ve died in this town eleven times," said {person3}, who works as an extra.',
      '"Nobody leaves before the credits here. I lock the doors," joked theater owner {person4}.',
    ],
  },
  {
    sections: [path, '/news/food'],
    topics: ['Food & Drink'],
    ideas: [
      [
        'Fish & chips, ranked: our 12 favorites from {town} to the tip of the spit',
        'We ate a lot of tartar sauce so that you can argue with us.',
        'fish',
      ],
      [
        'Taco truck moves indoors after ten years on {street}',
        'The line is just as long. It now has chairs.',
        'food',
      ],
      [
        "{business} named one of nation's best new bakeries",
        'Get there before 9 a.m. for the cardamom buns.',
        'food',
      ],
      [
        'Recipe: chowder for a night when the power is out',
        'One pot, one burner, {n:25-45} minutes.',
        'soup',
      ],
      [
        "Chef, 24, wins TV cooking contest with her grandmother's soup",
        '{person} will use the prize to buy a restaurant. The soup stays on the menu.',
        'portrait',
      ],
      [
        'Oyster Week returns: $1 shells at {n:14-26} restaurants',
        'Here is the list, and here is how to open them without a trip to the clinic.',
        'market',
      ],
      ['Where to eat in {place} right now', '{n:5-9} places, from a $4 bun to a tasting menu.', 'food'],
      ['{business} brings back the sandwich you wrote letters about', 'It took {n:140-420} of them.', 'food'],
      [
        'Pie contest in {town} ends in tie, then in a pie fight',
        'The judges were the first to duck.',
        'food',
      ],
    ],
    facts: [
      'Most kitchens here close one day a week. Call ahead or read the chalkboard.',
      'Almost everything on the plate comes from within 30 miles.',
      'Most dishes cost between $9 and $16.',
      "Tell us where to eat next: the readers' list comes out {day}.",
    ],
    quotes: [
      '"Butter. The answer is butter," baker {person} said.',
      '"We ran out at 10:15. I cried in the walk-in," said {person2}.',
      '"My grandmother would say it needs salt," {person3} said.',
    ],
  },
  {
    sections: [path, '/news/entertainment/arts'],
    topics: ['Arts', 'Events'],
    ideas: [
      [
        'Ten free things to do in Port Alden this weekend',
        'A kite day, a repair café, a very small opera.',
        'sunset',
      ],
      [
        'Mural of 1,000 faces goes up on {street}',
        'Look for yourself on the north wall, third row from the gutter.',
        'city',
      ],
      [
        'Museum shows paintings made by people who had never painted',
        'The waiting list for the next class is {n:300-800} names long.',
        'books',
      ],
      ['Book club in the dark draws crowd to lighthouse', 'One reader, one lamp, no phones.', 'lighthouse'],
      [
        'Comedian cancels tour, moves to {town}, opens hardware store',
        '"Same job," says {person}. "People come in with a problem."',
        'portrait',
      ],
      [
        'Ballet dancers rehearse in old fish market, and it shows',
        'The floor slopes two inches. They kept it.',
        'market',
      ],
      [
        'Novel about Port Alden makes national prize shortlist',
        'Author {person} wrote it on the 5:40 ferry.',
        'books',
      ],
      [
        'Weekend guide: {n:7-12} things to do from {place} to {island}',
        'Most are free, and half are under a roof.',
        'harbor',
      ],
      [
        'Kids take over museum in {town} for a day',
        'They moved the dinosaur closer to the snack bar.',
        'classroom',
      ],
      [
        'Night market fills {street} with lanterns',
        'Food stands, fortune tellers and a very patient donkey.',
        'market',
      ],
    ],
    facts: [
      'More than 40 local artists took part.',
      "The city gives about $2 a year for each resident to the arts. Half of it goes to children's classes.",
      'Bring a jacket. In most of these buildings, the heating is part of the history.',
      'More dates are added every {day}. Admission is mostly pay-what-you-can.',
    ],
    quotes: [
      '"Art is what happens when you miss the bus," said {person2}.',
      '"We expected thirty people and ran out of chairs at two hundred," organizer {person3} said.',
      '"I found my grandfather on that wall," {person4} said.',
    ],
  },
  {
    sections: [path],
    topics: ['Celebrity', 'Television'],
    ideas: [
      [
        'Game show host signs off after 6,000 episodes',
        'The last question went to the audience. They knew it.',
        'elder',
      ],
      [
        'Actor spotted buying rope at {business}',
        'He is learning to sail for a role. He is not, staff say, a natural.',
        'harbor',
      ],
      ['Dancing show crowns first winner over 70', '{person} learned to tango at {n:61-68}.', 'concert'],
      [
        'Twins land lead roles as one person',
        'Nobody on set could tell them apart, including their agent.',
        'cinema',
      ],
      [
        'Reunion special to air {day}: what the cast looks like now',
        'Older, funnier and mostly bearded.',
        'cinema',
      ],
      [
        "Fans send 11,000 postcards to save canceled show. It's working",
        'The network says it is "taking another look."',
        'cinema',
      ],
      [
        'Quiz champion from {town} wins {n:6-14}th game',
        '{person} studies with flash cards on the ferry.',
        'elder',
      ],
      ['Soap star opens bakery on {island}', 'The first batch burned. The cameras were not there.', 'food'],
    ],
    facts: [
      'About 9.4 million people watch on an average night.',
      'Every episode can be streamed the next morning.',
      'Asked about money, everyone involved smiled.',
      'A longer interview airs {day} after the late news on KPAL 8.',
    ],
    quotes: [
      '"I said yes before I read the script, then I read it and said yes again," {person} told KPAL 8.',
      '"I\'m going to sleep until {month}," {person2} said.',
    ],
  },
]
