/*
 * Builds the alerts with which the demo starts, and the news stories behind some of them. For each
 * entry, the inner function `alert` turns an age in minutes into a time, adds the entry's story to
 * the newsroom, links to it and lets `completeAlert` fill in the remaining fields. Creating the
 * alerts therefore also changes the newsroom that is passed in, so a second call with the same
 * newsroom adds the stories again.
 */
import { random, uuid } from '../random'
import type { Newsroom, NewsStory } from './newsroom'
import { storyUrl } from './teaser'

/**
 * The two kinds of links differ in their empty fields: a link to a story has `enabled: true` and
 * no `order`, while a secondary link has `order: 0` and `enabled: null`. Code that reads links has
 * to accept null in both. The `url` of a secondary link can be a path such as `/watch`, or a host
 * and path without a scheme.
 */
type Link = { uuid: string; enabled: boolean | null; url: string; text: string; order: number | null }

/**
 * An alert with all its fields present. Fields without a value are null or empty, not missing,
 * because `completeAlert` starts from a full set of defaults.
 */
export type Alert = {
  uuid: string
  headline: string
  summary: string
  /**
   * The urgent alerts below each name their type. The general ones omit it and get
   * `general-alert`.
   */
  type: string
  /**
   * Milliseconds since 1970, like the result of `Date.now()`.
   */
  publishedDateTime: number
  /**
   * Stays null for all alerts that `createAlerts` returns, so they carry no end time.
   */
  expiresDateTime: number | null
  /**
   * A path without a host. Of the alerts below, only the mayor's resignation has one.
   */
  thumbnail: string | null
  /**
   * Leads to the alert's own story. Null if the entry has no story, as with the closed schools or
   * the parking garage.
   */
  primaryLink: Link | null
  /**
   * Empty, not null, if there are no further links.
   */
  secondaryLinks: Link[]
}

/**
 * The list that contains an alert decides whether it is urgent, as the alert has no field for
 * that. In both lists, `createAlerts` puts the newest alert first: the ages rise from 4 to 58
 * minutes and from 35 to 240.
 */
export type Alerts = { urgent: Alert[]; general: Alert[] }

/**
 * Needs the story that `newsroom.add` returns, because both the id and the address of the link
 * come from it. The prefix in the id's seed sets it apart from the story's own id.
 */
const linkTo = (story: NewsStory): Link => ({
  uuid: uuid(`link ${story.uuid}`),
  enabled: true,
  url: storyUrl(story),
  text: 'Read more',
  order: null,
})

/**
 * The id is made from text and address only. The two links `Watch live` to `/watch` use the same
 * seed, so don't rely on this id to tell which alert a link belongs to.
 */
const secondary = (text: string, url: string): Link => ({
  uuid: uuid(text + url),
  enabled: null,
  url,
  text,
  order: 0,
})

/** Adds default values for the fields that a test or a demo omits. */
export const completeAlert = (given: Partial<Alert>): Alert => ({
  uuid: uuid(`alert ${given.headline}${random('alert').next()}${Date.now()}`),
  headline: 'Breaking news',
  summary: '',
  type: 'general-alert',
  publishedDateTime: Date.now(),
  expiresDateTime: null,
  thumbnail: null,
  primaryLink: null,
  secondaryLinks: [],
  ...given,
})

/**
 * What an entry has to write for its story. Title, summary, id and time are not in this type,
 * because `alert` takes them from the alert, so that story and alert agree.
 */
type AlertStory = Pick<NewsStory, 'sections' | 'topics' | 'scene' | 'hasAlertCard' | 'paragraphs'>
/**
 * Headline and summary are required here, although `completeAlert` has defaults for them: the
 * headline also serves as the seed of the ids and as the story's title, and the summary is reused
 * in the story.
 */
type ActiveAlert = Partial<Alert> & { headline: string; summary: string; story?: AlertStory }

/**
 * Alerts that are active when the demo starts. Adds a story for each alert that links to one. The texts fit any day and
 * hour, and the rain and wind in the forecast of the demo station's city.
 */
export function createAlerts(newsroom: Newsroom, now = Date.now()): Alerts {
  // Takes `story` out of the entry, so that it doesn't end up as a field of the alert. The other
  // fields are spread last and override the values computed here, so an entry could set its own
  // `primaryLink` or time.
  const alert = (minutesAgo: number, { story, ...given }: ActiveAlert) => {
    const { headline: title, summary } = given
    // One minute has 60,000 milliseconds, so an age of 4 lies 240,000 before `now`. Alert and
    // story get the same time.
    const publishedDate = now - minutesAgo * 60_000
    return completeAlert({
      uuid: uuid(`alert ${title}`),
      publishedDateTime: publishedDate,
      primaryLink: story
        ? linkTo(newsroom.add({ uuid: uuid(title), title, summary, publishedDate, ...story }))
        : null,
      ...given,
    })
  }

  // Entries run from top to bottom, so their stories reach the newsroom in this order. Give a new
  // entry a headline of its own, because the ids of the alert and its story are made from nothing
  // else. Numbers within a text depend on each other. In the library levy, 9,906 + 9,494 = 19,400
  // ballots, the lead is 9,906 - 9,494 = 412, and half a percent of 19,400 + 2,600 = 22,000
  // ballots is the gap of 110 votes.
  return {
    urgent: [
      alert(4, {
        headline: 'Mayor Ortega resigns, effective at midnight',
        summary:
          'She gave no reason in a two-line letter to the council, which has 30 days to name a successor.',
        type: 'breaking-news',
        thumbnail: '/resources/images/16x9/full/640/alert-courthouse.jpg',
        story: {
          sections: ['/news/local', '/news/politics'],
          topics: ['Politics'],
          scene: 'courthouse',
          paragraphs: [
            'Mayor Carmen Ortega leaves office at midnight, two years before the end of her term. She told the council in a letter of two lines and gave no reason.',
            '"It has been an honor to serve Port Alden," the second line reads. Ortega did not return calls from KPAL 8. Her staff learned the news from the council clerk.',
            'The council president runs the city until the council has named a new mayor, which must happen within 30 days. Anyone who has lived in Port Alden for a year can apply.',
            'Ortega, a former harbor pilot, won her second term with 61% of the vote. Three days ago, she proposed a budget of $612 million. The council has yet to vote on it.',
          ],
        },
        secondaryLinks: [secondary('Watch live', '/watch')],
      }),
      alert(12, {
        headline: 'Wind advisory: gusts to 60 mph along the coast until midnight',
        summary: 'Ferries may be canceled. Tie down what can fly and stay off the breakwater.',
        type: 'weather',
        story: {
          sections: ['/weather', '/news/local'],
          topics: ['Weather', 'Forecast'],
          scene: 'storm',
          paragraphs: [
            'Gusts of up to 60 mph can hit the coast until midnight. That is enough to break branches, cut power lines and carry a trampoline into the next yard.',
            'The port decides on each sailing shortly before it leaves. Riders who have signed up get a text message if their boat is canceled.',
            'The breakwater and the fishing pier are closed, because waves come over the rail without warning.',
            'Charge your phone and find the flashlight. If a power line is down, stay at least 30 feet away and call 911.',
          ],
        },
        secondaryLinks: [secondary('Hourly forecast', '/weather'), secondary('Radar map', '/weather/radar')],
      }),
      alert(18, {
        headline: 'Heavy rain floods Harbor Parkway and the Whelan underpass',
        summary: 'Turn around if water covers the road. Mill Road and Division Avenue are open.',
        type: 'radar',
        story: {
          sections: ['/news/local', '/traffic'],
          topics: ['Weather', 'Roads'],
          scene: 'rain',
          paragraphs: [
            'Harbor Parkway is under a foot of water between Gull Landing and the ferry terminal. The Whelan underpass is closed in both directions, and police are turning cars around.',
            'Do not try to drive through. A foot of moving water can float a small car, and nobody can see whether the road below is still there.',
            'Mill Road and Division Avenue are open. Buses take the same way and run about 20 minutes late.',
            'The rain lasts until midnight. City crews are clearing the storm drains and ask for help: a rake and five minutes can keep a street dry.',
          ],
        },
      }),
      alert(26, {
        headline: 'Kettle Bay and Fir Point schools closed until further notice',
        summary:
          'Rain came through the roof of one and into the boiler room of the other. Lunch can be picked up at Millrace Middle School.',
        type: 'school-closure',
        secondaryLinks: [secondary('All closings', '/weather/closings')],
      }),
      alert(31, {
        headline: 'Library levy leads by 412 votes with 2,600 ballots left',
        summary: 'Without the levy, the libraries close on Sundays. New numbers come on weekdays at 4 p.m.',
        type: 'elections',
        story: {
          sections: ['/news/local', '/news/politics'],
          topics: ['Politics', 'Education'],
          scene: 'ballot',
          paragraphs: [
            'The library levy is ahead, but not by much. Of the 19,400 ballots counted so far, 9,906 say yes and 9,494 say no.',
            'The levy would cost the owner of a typical home $38 a year. It pays for Sunday hours, new books and the bus that brings them to the river valley.',
            'About 2,600 ballots are left, most of them from drop boxes that filled up on the last evening. The county counts on weekdays and posts new numbers at 4 p.m.',
            'If the two sides end up less than half a percentage point apart, a machine counts all ballots again. That would be a gap of about 110 votes.',
          ],
        },
        secondaryLinks: [secondary('Results', '/elections')],
      }),
      alert(44, {
        headline: 'Live: storm coverage from the harbor',
        summary: 'Our reporters stay on the air until the wind lets up.',
        type: 'live-event',
        secondaryLinks: [secondary('Watch live', '/watch')],
      }),
      alert(58, {
        headline: 'Town hall: ask about the ferry cuts',
        summary:
          'The port director comes to the Grange hall next Thursday at 7 p.m. Send in your question now.',
        type: 'town-hall',
        story: {
          sections: ['/news/local', '/news/ferries', '/news/community'],
          topics: ['Ferries', 'Transportation'],
          scene: 'ferry',
          paragraphs: [
            'The port wants to cancel the last evening boat to each island in winter. What would that mean for late shifts, ball games and a child with a fever?',
            'Ask the port director next Thursday at 7 p.m. in the Grange hall on Division Avenue. Doors open at 6:30, and there are 220 seats. KPAL 8 shows the evening live, on the air and in this app.',
            'Islanders can stay to the end: the port has added a boat at 10 p.m. that night.',
            'You can send your question now, to <a href="mailto:news@example.com">news@example.com</a>. Tell us your name and which boat you take.',
          ],
        },
      }),
    ],
    general: [
      alert(35, {
        headline: 'Two-hour delay for Tarrow and Whelan Falls schools',
        summary: 'Buses take the long way until the valley road is dry.',
        story: {
          sections: ['/news/education'],
          topics: ['Schools', 'Education'],
          scene: 'bus',
          hasAlertCard: true,
          paragraphs: [
            'Schools in Tarrow and Whelan Falls start two hours late until further notice. Classes end at the usual time.',
            'Rain has left a foot of water on the valley road between the two towns. The buses take the ridge road, which is 11 miles longer.',
            'Parents who leave for work early can bring their children at the usual time. The gyms are open, and breakfast is free.',
          ],
        },
        secondaryLinks: [secondary('All closings', 'www.example.com/weather/closings')],
      }),
      alert(90, {
        headline: 'Harbor Lights parade moves to next Saturday',
        summary: 'No boat leaves Gull Landing in this wind. The new start is at 7 p.m.',
        story: {
          sections: ['/news/community'],
          topics: ['Events', 'People'],
          scene: 'storm',
          hasAlertCard: true,
          paragraphs: [
            'The 80 boats of the Harbor Lights parade stay in port. They now leave Gull Landing next Saturday at 7 p.m.',
            '"You can\'t hang lights on a mast that won\'t hold still," the harbor master said. The very large inflatable crab has been let down, folded and put under a roof.',
            'Tickets for the grandstand stay valid. The best free view is still the breakwater, which opens again when the wind drops.',
          ],
        },
      }),
      alert(240, {
        headline: 'Lower Quay parking closed for king tide',
        summary: 'Use the upper garage on Quay Street. It is free until the water is gone.',
      }),
    ],
  }
}
