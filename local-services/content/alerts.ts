import { random, uuid } from '../random'
import type { Newsroom, NewsStory } from './newsroom'
import { storyUrl } from './teaser'

type Link = { uuid: string; enabled: boolean | null; url: string; text: string; order: number | null }

export type Alert = {
  uuid: string
  headline: string
  summary: string
  type: string
  publishedDateTime: number
  expiresDateTime: number | null
  thumbnail: string | null
  primaryLink: Link | null
  secondaryLinks: Link[]
}

export type Alerts = { urgent: Alert[]; general: Alert[] }

const linkTo = (story: NewsStory): Link => ({
  uuid: uuid(`link ${story.uuid}`),
  enabled: true,
  url: storyUrl(story),
  text: 'Read more',
  order: null,
})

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

/** Alerts that are active when the demo starts. */
export function createAlerts(newsroom: Newsroom, now = Date.now()): Alerts {
  const about = (section: string, nth: number) => {
    const story = newsroom.inSection(section).filter(({ sponsor }) => !sponsor)[nth]
    return story ? linkTo(story) : null
  }
  const alert = (minutesAgo: number, given: Partial<Alert>) =>
    completeAlert({
      uuid: uuid(`alert ${given.headline}`),
      publishedDateTime: now - minutesAgo * 60_000,
      ...given,
    })

  return {
    urgent: [
      alert(4, {
        headline: 'Mayor Ortega resigns, effective at midnight',
        summary:
          'She gave no reason in a two-line letter to the council, which meets tonight to name an acting mayor.',
        type: 'breaking-news',
        thumbnail: '/resources/images/16x9/full/640/alert-courthouse.jpg',
        primaryLink: about('/news/politics', 0) ?? about('/news/local', 0),
        secondaryLinks: [secondary('Watch live', '/watch'), secondary('The letter', '/news/local')],
      }),
      alert(12, {
        headline: 'Wind advisory: gusts to 60 mph along the coast until 10 p.m.',
        summary: 'Evening ferries may be canceled. Tie down what can fly and stay off the breakwater.',
        type: 'weather',
        expiresDateTime: now + 8 * 3_600_000,
        primaryLink: about('/weather', 0),
        secondaryLinks: [secondary('Hourly forecast', '/weather'), secondary('Radar map', '/weather/radar')],
      }),
      alert(18, {
        headline: 'Heavy rain moves in from the strait within the hour',
        summary: 'Expect standing water on Harbor Road and in the Whelan underpass.',
        type: 'radar',
        primaryLink: about('/weather', 1),
      }),
      alert(26, {
        headline: 'All Port Alden schools closed on Friday',
        summary: 'The district makes up the day in June. Meals can be picked up at Tarrow Middle School.',
        type: 'school-closure',
        secondaryLinks: [secondary('All closings', '/weather/closings')],
      }),
      alert(31, {
        headline: 'Polls close at 8 p.m.: first counts at 8:15',
        summary: 'Drop boxes close at the same minute. Who stands in line by then may vote.',
        type: 'elections',
        primaryLink: about('/news/local', 1),
        secondaryLinks: [secondary('Results', '/elections')],
      }),
      alert(44, {
        headline: 'Live: the harbor bridge opens to traffic',
        summary: 'Our helicopter follows the first cars over the new span.',
        type: 'live-event',
        secondaryLinks: [secondary('Watch live', '/watch')],
      }),
      alert(58, {
        headline: 'Town hall tonight: ask about the ferry cuts',
        summary: 'Doors open at 6:30 p.m. in the Grange hall; questions can be sent in until then.',
        type: 'town-hall',
        primaryLink: about('/news/community', 1),
      }),
    ],
    general: [
      alert(35, {
        headline: 'Two-hour delay for Tarrow and Whelan Falls schools',
        summary: 'Buses run two hours late on Friday because of high water.',
        primaryLink: about('/news/education', 0),
        secondaryLinks: [secondary('All closings', 'www.example.com/weather/closings')],
      }),
      alert(90, {
        headline: 'Harbor Lights parade moves to 7:30 p.m.',
        summary: 'Boats leave Gull Landing half an hour later than planned.',
        primaryLink: about('/news/community', 0),
      }),
      alert(240, {
        headline: 'Lower Quay parking closed for king tide',
        summary: 'Use the upper garage on Quay Street until Sunday.',
      }),
    ],
  }
}
