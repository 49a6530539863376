import { expect, test as base, type BrowserContext } from '@playwright/test'
import type { Alert } from '../local-services/content/alerts'
import type { NewsStory, NewStory } from '../local-services/content/newsroom'
import type { Fault } from '../local-services/faults'
import type { Account } from '../local-services/readers'
import { startLocalServices } from '../local-services/server'

type SeenRequest = {
  method: string
  host: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
  body: string
}

/** What a journey may ask of the outside services' stand-in. */
function controlOf(url: string) {
  async function ask<Answer>(method: string, path: string, body?: unknown): Promise<Answer> {
    const response = await fetch(`${url}/control/${path}`, {
      method,
      ...(body !== undefined && { body: JSON.stringify(body) }),
    })
    if (!response.ok) throw new Error(`${method} /control/${path}: ${await response.text()}`)
    return response.json() as Promise<Answer>
  }
  const faults = (fault: Fault) => ask('POST', 'faults', fault)
  return {
    url,
    /** Lays these flags over those that the flag service gives. */
    flags: (flags: Record<string, unknown>) => ask('POST', 'flags', flags),
    /** Lets the requests for a path fail, wait or break. */
    faults,
    /**
     * Ends the faults of a path, and breaks all other requests: an answer to one of them can tell the app to try again,
     * and then the button for it is gone before a tap.
     */
    async answerOnly(path: string) {
      await faults({ path: '.', drop: true })
      await faults({ path })
    },
    clearFaults: () => ask('DELETE', 'faults'),
    addStory: (story: NewStory) => ask<NewsStory>('POST', 'stories', story),
    alerts: (alerts: { urgent?: Partial<Alert>[]; general?: Partial<Alert>[] }) =>
      ask('POST', 'alerts', alerts),
    /** Changes a reader's account, as if that had been done elsewhere. */
    account: (account: Partial<Account> & { email: string }) => ask<Account>('POST', 'accounts', account),
    live: (live: boolean) => ask('POST', 'live', { live }),
    /** The requests that came, oldest first; with a path only those for it. */
    requests: (path = '') => ask<SeenRequest[]>('GET', `requests?path=${encodeURIComponent(path)}`),
    reset: () => ask('POST', 'reset'),
  }
}

export type Services = ReturnType<typeof controlOf>

declare global {
  interface Window {
    consoleErrors?: () => string[]
  }
}

/** Runs in the page. Errors outlive it there, as the app may load the page again. */
function followConsole() {
  if (window !== top) return
  window.consoleErrors = () => [
    ...(JSON.parse(sessionStorage.consoleErrors ?? '[]') as string[]),
    ...((window.platform?.lists.console ?? []) as { level: string; text: string }[])
      .filter(({ level }) => level === 'error')
      .map(({ text }) => text),
  ]
  addEventListener('pagehide', () => {
    sessionStorage.consoleErrors = JSON.stringify(window.consoleErrors!())
  })
}

/** Of the app's own pages: it also opens those of others. */
async function readConsoleErrors(context: BrowserContext, appUrl = ''): Promise<string[]> {
  const pages = context.pages().filter((page) => page.url().startsWith(appUrl))
  const errors = await Promise.all(pages.map((page) => page.evaluate(() => window.consoleErrors?.() ?? [])))
  return errors.flat()
}

type Fixtures = {
  services: Services
  /** The errors that the test lets the app write to the console; any other fails it. */
  expectedErrors: RegExp[]
}

/** Each worker has a server of its own, which starts every test from the same state. */
export const test = base.extend<Fixtures, { serverUrl: string }>({
  serverUrl: [
    async ({}, provide) => {
      const server = await startLocalServices({
        port: 0,
        // Other builds can be tried without touching the common ones.
        appFolder: process.env.APP_FOLDER ?? 'dist/web',
        kitFolder: process.env.KIT_FOLDER ?? 'dist/kit',
      })
      await provide(server.url)
      await server.close()
    },
    { scope: 'worker' },
  ],
  services: async ({ serverUrl }, provide) => {
    const services = controlOf(serverUrl)
    await services.reset()
    await provide(services)
  },
  expectedErrors: async ({}, provide) => provide([]),
  baseURL: async ({ services }, provide) => provide(services.url),
  /** A reader who has answered the first launch's question and seen its hint: both would cover the news. */
  context: async ({ context, baseURL, expectedErrors }, provide) => {
    await context.addInitScript(followConsole)
    await context.addInitScript(() => {
      localStorage['@notifications'] ??= JSON.stringify({ hasRequestedPermissions: true })
      localStorage['@settings/VIDEO_SHORTS_BOTTOM_NAV_TOOLTIP_SEEN'] ??= 'true'
      localStorage['@settings/SHORTS_TOOLTIP_DISMISSED'] ??= 'true'
    })
    await provide(context)
    const errors = await readConsoleErrors(context, baseURL)
    expect(errors.filter((text) => !expectedErrors.some((expected) => expected.test(text)))).toEqual([])
  },
})

export { expect } from '@playwright/test'
