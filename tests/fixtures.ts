import { expect, test as base, type BrowserContext } from '@playwright/test'
import type { Alert } from '../local-services/content/alerts'
import type { NewsStory, NewStory } from '../local-services/content/newsroom'
import type { Fault } from '../local-services/faults'
import type { Account } from '../local-services/readers'
import { startLocalServices } from '../local-services/server'

type ReceivedRequest = {
  method: string
  host: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
  body: string
}

/** Functions that control the local server, which replaces all outside services. */
function createServiceControls(url: string) {
  async function sendControlRequest<Answer>(method: string, path: string, body?: unknown): Promise<Answer> {
    const response = await fetch(`${url}/control/${path}`, {
      method,
      ...(body !== undefined && { body: JSON.stringify(body) }),
    })
    if (!response.ok) throw new Error(`${method} /control/${path}: ${await response.text()}`)
    return response.json() as Promise<Answer>
  }
  const faults = (fault: Fault) => sendControlRequest('POST', 'faults', fault)
  return {
    url,
    /** Overrides flags of the flag service. */
    flags: (flags: Record<string, unknown>) => sendControlRequest('POST', 'flags', flags),
    /** Makes requests for a path fail, wait or lose their connection. */
    faults,
    /**
     * Lets requests for a path succeed again, and drops all others. Otherwise, any other response could make the app
     * retry by itself, and the retry button would disappear before the test taps it.
     */
    async respondOnlyTo(path: string) {
      await faults({ path: '.', drop: true })
      await faults({ path })
    },
    clearFaults: () => sendControlRequest('DELETE', 'faults'),
    addStory: (story: NewStory) => sendControlRequest<NewsStory>('POST', 'stories', story),
    alerts: (alerts: { urgent?: Partial<Alert>[]; general?: Partial<Alert>[] }) =>
      sendControlRequest('POST', 'alerts', alerts),
    /** Changes a reader's account, as if another device had done so. */
    account: (account: Partial<Account> & { email: string }) =>
      sendControlRequest<Account>('POST', 'accounts', account),
    live: (live: boolean) => sendControlRequest('POST', 'live', { live }),
    /** Returns the requests that the server has received, oldest first. With `path`, only those for this path. */
    requests: (path = '') =>
      sendControlRequest<ReceivedRequest[]>('GET', `requests?path=${encodeURIComponent(path)}`),
    reset: () => sendControlRequest('POST', 'reset'),
  }
}

export type Services = ReturnType<typeof createServiceControls>

declare global {
  interface Window {
    consoleErrors?: () => string[]
  }
}

/** Runs in the page. Keeps console errors in the session storage, because the app can reload the page. */
function collectConsoleErrors() {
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

/** Returns the console errors of the app's own pages. Skips other websites that the app has opened. */
async function readConsoleErrors(context: BrowserContext, appUrl = ''): Promise<string[]> {
  const pages = context.pages().filter((page) => page.url().startsWith(appUrl))
  const errors = await Promise.all(pages.map((page) => page.evaluate(() => window.consoleErrors?.() ?? [])))
  return errors.flat()
}

type Fixtures = {
  services: Services
  /** Console errors that the test expects. Any other console error makes the test fail. */
  expectedErrors: RegExp[]
}

/** Playwright's `test` with a local server for each worker. The server is reset before each test. */
export const test = base.extend<Fixtures, { serverUrl: string }>({
  serverUrl: [
    async ({}, provide) => {
      const server = await startLocalServices({
        port: 0,
        // With these variables, a test run can use other builds without replacing the shared ones in `dist`.
        appFolder: process.env.APP_FOLDER ?? 'dist/web',
        kitFolder: process.env.KIT_FOLDER ?? 'dist/kit',
      })
      await provide(server.url)
      await server.close()
    },
    { scope: 'worker' },
  ],
  services: async ({ serverUrl }, provide) => {
    const services = createServiceControls(serverUrl)
    await services.reset()
    await provide(services)
  },
  expectedErrors: async ({}, provide) => provide([]),
  baseURL: async ({ services }, provide) => provide(services.url),
  /** Skips the notification prompt and the hints of the first launch, which would cover the news. */
  context: async ({ context, baseURL, expectedErrors }, provide) => {
    await context.addInitScript(collectConsoleErrors)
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
