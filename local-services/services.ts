import { hosts } from '../stations/hosts'
import { demo } from '../stations/demo'
import { createAccountServices } from './accounts'
import { assetOf } from './assets'
import { createContentService } from './content/contentService'
import { createFlagService } from './flagService'
import { json, notFound, type Answer, type ServiceRequest } from './http'

const hostOf = (address: string) => new URL(address).host

/** Every outside service of the app, each under its own host. One state for one running server. */
export function createServices() {
  const flagService = createFlagService()
  let content = createContentService()
  let accounts = createAccountServices()

  const { city, zip } = demo.config.propertyConfig.location
  const identity = (request: ServiceRequest) => accounts.identity(request)
  const byHost = {
    [hostOf(hosts.flags)]: (request: ServiceRequest) => flagService.service(request),
    [hostOf(hosts.content)]: (request: ServiceRequest) => content.service(request),
    [hostOf(hosts.login)]: identity,
    [hostOf(hosts.loginTest)]: identity,
    [`profile.${demo.config.siteSlug}.com`]: (request: ServiceRequest) => accounts.profile(request),
    [hostOf(hosts.gateway)]: ({ path }: ServiceRequest) =>
      path.endsWith('/custparams')
        ? json({ cust_params: { bmg_country: 'US', bmg_state: 'WA', bmg_zip: zip, bmg_city: city } })
        : undefined,
  }

  return {
    async answer(request: ServiceRequest): Promise<Answer> {
      const own = await byHost[request.host]?.(request)
      return own ?? (await assetOf(request.path)) ?? notFound(`${request.host}${request.path}`)
    },
    get flags() {
      return flagService
    },
    get content() {
      return content
    },
    reset() {
      flagService.reset()
      content = createContentService()
      accounts = createAccountServices()
    },
    close: () => flagService.close(),
  }
}

export type Services = ReturnType<typeof createServices>
