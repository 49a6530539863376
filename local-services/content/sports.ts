/*
 * Supplies the raw wording for sports stories as plain data: no function runs here, and nothing is
 * filled in. Each beat ties a pair of site sections to its topics, a set of story ideas, and the
 * facts and quotes that fit the same sport. An idea is a triple of headline, summary and a
 * one-word scene such as 'soccer' or 'stadium', in that order. Tokens in braces, such as {rival}
 * or {n:2-4}, stay in the text as they are, so whoever uses a beat has to replace them before a
 * reader sees the sentence.
 */
import type { Beat } from './beat'

/**
 * Parent section that all six beats share, listed first in each of them before the sport's own
 * section. The order matters wherever a story takes over these sections: teaser.ts builds the
 * story's address from the first one and looks up its display name there. '/sports' has the entry
 * 'Sports', while '/sports/soccer' has none and would fall back to 'News'. Changing this value
 * therefore also means changing the key in that table.
 */
const path = '/sports'

/**
 * Number ranges in a score must not overlap, or the headline could contradict the result it
 * reports. In 'Final: Storm {n:88-104}, {rival} {n:71-87}' the closest possible score is 88 to 87,
 * still a win, and 'Seals fall' turns the ranges round, with 2 to 3 as the closest. A range also
 * has to fit the words around it: {n:6-11} wins of the last 12 leaves at least one loss. Facts
 * call the next opponent {rival2}, since {rival} is the opponent in the ideas. Quotes carry their
 * own double quotation marks inside the string.
 */
export const sportsBeats: readonly Beat[] = [
  {
    sections: [path, '/sports/soccer'],
    topics: ['Soccer', 'Port Alden Tides'],
    ideas: [
      [
        'Tides beat {rival} 2-1 on stoppage-time header',
        '{person} rose above two defenders in the 94th minute. The south stand did the rest.',
        'soccer',
      ],
      [
        'Tides sign 19-year-old winger from {town}',
        'He grew up eight miles from the stadium and sold popcorn in it.',
        'soccer',
      ],
      [
        'Sellout crowd, empty net: Tides and {rival} play to scoreless draw',
        'The home side hit the post three times. Once with the goalkeeper on the ground.',
        'stadium',
      ],
      [
        'How the Tides built the best defense in the league for the price of one striker',
        'Four free transfers, one stubborn coach and a lot of video.',
        'soccer',
      ],
      [
        'Tides captain out six weeks with ankle injury',
        'Scans showed no fracture. {person} hopes to be back for the playoffs.',
        'soccer',
      ],
      [
        "Women's team opens season with 4-0 rout of {rival}",
        'Two goals in the first nine minutes, and a debut to remember.',
        'soccer',
      ],
      [
        "New grass, old rivalry: everything to know before {day}'s derby",
        'Kickoff is at 7 p.m. Gates open early, and the ferry adds a late sailing.',
        'stadium',
      ],
      ['Final: Tides {n:2-4}, {rival} {n:0-1}', 'Goals, cards and the one save you need to see.', 'soccer'],
      [
        "Three things we learned from the Tides' trip to {rival}",
        'The young ones can run. The old ones can still pass.',
        'soccer',
      ],
    ],
    facts: [
      'The Tides have lost once in their last {n:7-13} home games.',
      'The club trains in public on Thursdays, and hundreds come to watch.',
      'An average of 16,800 people see the home games, third best in the league.',
      'Two points separate the top four teams with five rounds to play.',
      'Next up is a trip to {rival2} on {day}.',
    ],
    quotes: [
      '"I still hear the crowd," {person} said.',
      '"We have good days and loud days," coach Nora Tveit said.',
      '"My dad drives the team bus for the other guys," said {person3}. "Dinner will be quiet."',
    ],
  },
  {
    sections: [path, '/sports/hockey'],
    topics: ['Hockey', 'Harbor Seals'],
    ideas: [
      [
        'Seals rally from three down to stun {rival} in overtime',
        'Four goals in eleven minutes, and {person} ended it on the power play.',
        'hockey',
      ],
      [
        'Seals goalie stops 41 shots in 2-0 shutout',
        'It is the first shutout by a rookie in club history.',
        'hockey',
      ],
      [
        'Seals trade for defenseman from {rival}',
        'The price: a second-round pick and a goalie prospect.',
        'hockey',
      ],
      [
        'Zamboni driver, 71, called in as emergency goalie, does not have to play',
        'He stretched for two periods anyway.',
        'hockey',
      ],
      [
        'Power play goes 0 for 7 as Seals drop third straight',
        'The boos started in the second period and the coach agreed with them.',
        'hockey',
      ],
      [
        'Free youth ice time every {day} at Eastgate Arena',
        'Skates, helmets and patience are provided.',
        'hockey',
      ],
      [
        'Playoff picture: what the Seals need this week',
        'Two wins would do it. So would one, with help from {rival}.',
        'stadium',
      ],
      [
        'Final: Seals {n:3-6}, {rival} {n:1-2}',
        '{person} had a goal and two assists before a loud Eastgate crowd.',
        'hockey',
      ],
      ['Seals fall {n:1-2}-{n:3-5} to {rival}', 'The third period got away from them.', 'hockey'],
    ],
    facts: [
      'Eastgate Arena holds 9,200 people and has sold out eleven times this season.',
      'Port Alden has 67 points with eleven games left.',
      'The club has made the playoffs in four of the last six years.',
      'The Seals start a five-game road trip {day}.',
    ],
    quotes: [
      '"This town does not do quiet," {person} said.',
      '"They listen, they skate, they eat everything in the kitchen," coach Pete Marchetti said.',
      '"You should hear it from the ice," said {person3}.',
    ],
  },
  {
    sections: [path, '/sports/high-school'],
    topics: ['High School Sports', 'Football'],
    ideas: [
      [
        'Friday night scores: Signal Hill wins on last-second field goal',
        'Results from {n:14-22} games across Skerry County, and the play everybody is sharing.',
        'football',
      ],
      [
        '{school} quarterback commits to state university',
        '{person} threw for 31 touchdowns and kept a 3.9 grade average.',
        'football',
      ],
      [
        'Two-point conversion sends {town} to first state final since 1994',
        'The call came from the team manager, a sophomore with a notebook.',
        'football',
      ],
      [
        'Vote: Athlete of the Week',
        'A swimmer, a kicker and a cross-country runner who stopped to help. Polls close {day} at noon.',
        'stadium',
      ],
      [
        'Sisters finish first and second at state cross-country meet',
        'They crossed the line 0.4 seconds apart, then argued about it.',
        'forest',
      ],
      [
        'Marching band outnumbers football team 3 to 1, and likes it that way',
        'At {school}, halftime is the main event.',
        'concert',
      ],
      [
        'Wrestler with one hand wins district title',
        '"People ask what I can\'t do. I ask them to get on the mat," said {person}.',
        'portrait',
      ],
      [
        '{school} wins district title in the rain',
        'The field was a pond by halftime. Nobody asked to go inside.',
        'football',
      ],
    ],
    facts: [
      'About 3,400 students play a sport in Skerry County schools.',
      'Booster clubs paid for new lights at five fields last year.',
      'Student tickets cost $5. Parents bring the chili.',
      'KPAL 8 streams the game of the week {day} night, on air and in the app.',
    ],
    quotes: [
      '"I practice in the backyard until the neighbors call," said {person}.',
      '"These kids bag your groceries," coach {person2} said. "Go say hi."',
      '"My grandma screams louder than the band," {person3} said.',
    ],
  },
  {
    sections: [path, '/sports/baseball'],
    topics: ['Baseball', 'Alden Lumberjacks'],
    ideas: [
      [
        'Lumberjacks walk it off in 13th',
        'The winning run scored on a wild pitch at 11:48 p.m. About 900 fans were left to see it.',
        'baseball',
      ],
      [
        'No-hitter through eight, heartbreak in the ninth',
        "A bloop single ended {person}'s bid with two outs to go.",
        'baseball',
      ],
      ["Ballpark menu adds clam chowder fries. We tried them so you don't have to", 'You have to.', 'food'],
      [
        'Lumberjacks call up catcher who quit teaching to play',
        '{person}, 29, taught seventh-grade science until {month}.',
        'baseball',
      ],
      [
        'Rain wins again: doubleheader set for {day}',
        'Tickets from the washed-out game are good for both.',
        'rain',
      ],
      [
        'Team dog fetches bats, steals show',
        'Dugout the retriever has his own baseball card and a contract signed with a paw.',
        'dog',
      ],
      [
        'Final: Lumberjacks {n:4-9}, {rival} {n:1-3}',
        'Two home runs in the seventh broke it open.',
        'baseball',
      ],
    ],
    facts: [
      'The Lumberjacks have won {n:6-11} of their last 12.',
      'The ballpark opened in 1926 and still has its wooden grandstand.',
      'Port Alden sits half a game out of first place.',
      'First pitch {day} is at 6:35 p.m. The first 1,000 fans get a cap.',
    ],
    quotes: [
      '"Baseball is patience with a hat on," {person} said.',
      '"I would play in a parking lot," said {person2}.',
      '"You play long enough, the game gives one back," manager {person3} said.',
    ],
  },
  {
    sections: [path, '/sports/basketball'],
    topics: ['Basketball', 'Skerry Storm'],
    ideas: [
      [
        'Storm guard drops 44, sets franchise record',
        '{person} hit nine three-pointers in an 101-94 win over {rival}.',
        'basketball',
      ],
      [
        'Half-court heave at buzzer beats {rival}',
        'It left her hands with 0.3 seconds to go and hit nothing but net.',
        'basketball',
      ],
      [
        'Storm sell out all 20 home games',
        'The waiting list for season tickets passed 4,000 this week.',
        'stadium',
      ],
      [
        'Coach {person} wins No. 300, then asks about the free throws',
        'The Storm missed eleven of them.',
        'basketball',
      ],
      [
        'Wheelchair league brings championship to Port Alden',
        'Sixteen teams play {day} through Sunday. Admission is free.',
        'basketball',
      ],
      [
        'Storm draft center who learned the game on YouTube',
        'She was 16 and 6-foot-3 before she touched a ball.',
        'basketball',
      ],
      [
        'Final: Storm {n:88-104}, {rival} {n:71-87}',
        '{person} led five players in double figures.',
        'basketball',
      ],
    ],
    facts: [
      'The Storm have won {n:14-22} games this season, their best start ever.',
      'The club last reached the finals in 2018.',
      'Season tickets start at $190, and children under 6 get in free.',
      'The Storm play {rival2} {day} night, live on KPAL 8.2.',
    ],
    quotes: [
      '"We run until the other team asks for the time," {person2} said.',
      '"Every kid who was told she was too tall should see this," {person3} said.',
    ],
  },
  {
    sections: [path, '/sports/outdoors'],
    topics: ['Outdoors'],
    ideas: [
      [
        'Mount Halvor opens with {n:20-48} inches of fresh snow',
        'Six of nine lifts run {day}. Chains are required on the pass.',
        'mountains',
      ],
      [
        'Sailor, 16, completes solo loop of Skerry Sound',
        'It took {person} nine days, two storms and 31 cans of beans.',
        'harbor',
      ],
      [
        'Half marathon to close Harbor Parkway {day} morning',
        'About 6,000 runners start at 8 a.m. Here is how to get around them.',
        'city',
      ],
      [
        'Five winter hikes that end at a bakery',
        'All under four miles. All with parking. All with pie.',
        'forest',
      ],
      [
        'Salmon season shortened by two weeks',
        'State biologists counted fewer fish than hoped at the Tolle River ladder.',
        'harbor',
      ],
      [
        'Climber, 67, becomes oldest to summit all twelve Skerry peaks in a year',
        '{person} took the same lunch every time.',
        'mountains',
      ],
    ],
    facts: [
      'Check conditions before you go. The county posts trail and avalanche reports at 7 a.m.',
      'Rangers ask visitors to carry a light, a layer and a paper map.',
      'Permits are free and can be printed at home.',
    ],
    quotes: [
      '"The mountain doesn\'t care about your schedule," ranger {person2} said.',
      '"I was scared twice," said {person}. "Three times, if you count the goose."',
    ],
  },
]
