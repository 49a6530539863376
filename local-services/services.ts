/*
 * Connects each outside host to the code that simulates it. A request goes to the service in the
 * table for its host, then to the shared assets, and at last gets a "not found" response. The
 * state of content, accounts and comments sits in variables that a reset replaces with new
 * objects, so the table and the getters read these variables on each use. The flag service stays
 * the same object and resets itself.
 */
import { extname } from 'node:path'
import { stations } from '../stations'
import { demo } from '../stations/demo'
import { hosts } from '../stations/hosts'
import { createAccountServices } from './accounts'
import { adServer } from './ads'
import { assetOf } from './assets'
import { commentsSignOn, createCommentsApi } from './comments'
import { consentTag } from './consentTag'
import { createContentService } from './content/contentService'
import { programGuide } from './content/programGuide'
import { verticalVideos } from './content/verticalVideos'
import { embeddingSites } from './embeddingSites'
import { createFlagService } from './flagService'
import { json, notFound, type ServiceResponse, type Service, type ServiceRequest } from './http'
import { recommendationsOf } from './recommendations'
import { videoSite } from './videoSite'
import { weatherMaps } from './weatherMaps'
import { webPage } from './webPages'

/**
 * Keeps a port, if the address has one, because the table's keys must equal the host in the
 * request's path.
 */
const hostOf = (url: string) => new URL(url).host
const stationUUIDs = Object.values(stations).map(({ config }) => config.stationUUID)

/** Simulates all outside services. The host of a request selects the service. Each running server has its own state. */
export function createServices() {
  const flagService = createFlagService()
  let content = createContentService()
  let accounts = createAccountServices()
  let comments = createCommentsApi()

  const { city, zip } = demo.config.propertyConfig.location
  // Answers only paths without an extension or with ".html". For others, such as ".jpg", it
  // returns undefined, so that `respond` looks for an asset.
  const webSite: Service = ({ path }) =>
    ['', '.html'].includes(extname(path)) ? webPage(path, content.newsroom) : undefined
  const videoShorts: Service = ({ path, query }) =>
    path.startsWith('/get-vertical-videos/')
      ? json(verticalVideos(Number(query.get('page')) || 0))
      : undefined

  const stationSite: Service = (request) => {
    const [, stationUUID] = /^\/api\/rest\/audience\/epg\/(.*)/.exec(request.path) ?? []
    // Compares with undefined because an empty id is a match, too. It gets the "not found"
    // response instead of a web page.
    if (stationUUID !== undefined)
      return stationUUIDs.includes(stationUUID) ? json(programGuide()) : notFound(`station "${stationUUID}"`)
    if (request.path === '/v2/maps/dynamic') return assetOf('/16x9/full/640/radar.jpg')
    return webSite(request)
  }

  // A service returns undefined for a path that it doesn't know. Only then does `respond` try the
  // assets.
  const byHost: Record<string, Service> = {
    [hostOf(hosts.flags)]: flagService.service,
    // The arrow function looks up `content` for each request. With `content.service` itself in the
    // table, requests after a reset would still reach the old state. The same goes for accounts
    // and comments.
    [hostOf(hosts.content)]: (request) => content.service(request),
    [hostOf(hosts.login)]: (request) => accounts.identity(request),
    [hostOf(hosts.gateway)]: ({ path }) =>
      path.endsWith('/custparams')
        ? json({ cust_params: { bmg_country: 'US', bmg_state: 'WA', bmg_zip: zip, bmg_city: city } })
        : undefined,
    [hostOf(hosts.commentsApi)]: (request) => comments(request),
    [hostOf(hosts.commentsSignOn)]: commentsSignOn,
    [hostOf(hosts.socialVideo)]: videoShorts,
    [hostOf(hosts.recommendations)]: ({ path, query }) =>
      path === '/unit' ? json(recommendationsOf(query, content.newsroom)) : undefined,
    [hostOf(hosts.adServer)]: adServer,
    [hostOf(hosts.weatherMaps)]: weatherMaps,
    [hostOf(hosts.consent)]: consentTag,
    [hostOf(hosts.facebookScripts)]: embeddingSites.facebook,
    [hostOf(hosts.twitterScripts)]: embeddingSites.twitter,
    // The same host serves the script for embedding posts and the pages that links open.
    [hostOf(hosts.instagram)]: (request) =>
      extname(request.path) === '.js' ? embeddingSites.instagram(request) : webSite(request),
    // The player's script and the videos come first, and other paths become web pages.
    [hostOf(hosts.youTube)]: (request) => videoSite(request) ?? webSite(request),
    [hostOf(hosts.tagboard)]: embeddingSites.tagboard,
    [hostOf(hosts.tagboardPanels)]: embeddingSites.tagboardPanels,
  }
  for (const { config } of Object.values(stations)) {
    byHost[hostOf(config.baseSiteUrl!)] = stationSite
    // A station with the slug "abc" answers at "abc.com" and "abc.tv", and its accounts at
    // "profile.abc.com" and "profile.abc.tv".
    for (const domain of [`${config.siteSlug}.com`, `${config.siteSlug}.tv`]) {
      byHost[domain] = stationSite
      byHost[`profile.${domain}`] = (request) => accounts.profile(request)
    }
  }
  for (const site of [
    hosts.assets,
    hosts.corporateSite,
    hosts.commentsSite,
    hosts.surveys,
    hosts.weatherService,
    hosts.pollen,
    // The Explore menu links to this site.
    'https://harbor.portalden.example',
  ]) {
    // Runs after the table is built, so a site listed here would replace an earlier entry for the
    // same host.
    byHost[hostOf(site)] = webSite
  }

  return {
    async respond(request: ServiceRequest): Promise<ServiceResponse> {
      // A host without an entry gives undefined instead of an error, so its path can still match
      // an asset.
      const own = await byHost[request.host]?.(request)
      return own ?? (await assetOf(request.path)) ?? notFound(`${request.host}${request.path}`)
    },
    // Getters, because the control requests keep this object across resets. Plain properties for
    // content and accounts would go on returning the objects from before the first reset.
    get flags() {
      return flagService
    },
    get content() {
      return content
    },
    get accounts() {
      return accounts
    },
    reset() {
      // Must reset in place: the table holds this service's function directly.
      flagService.reset()
      content = createContentService()
      accounts = createAccountServices()
      comments = createCommentsApi()
    },
    close: () => flagService.close(),
  }
}

export type Services = ReturnType<typeof createServices>
