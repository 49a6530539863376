import { chromium, type BrowserContext } from '@playwright/test'
import { startLocalServices } from '../../local-services/server'
import config from '../../playwright.config'

type Services = { flags?: Record<string, unknown>; kitFolder?: string }

/** Serves the built app, and runs `measure` in a browser with the same settings as in the journeys. */
export async function measureInBrowser(
  { flags = {}, kitFolder = 'dist/kit' }: Services,
  measure: (context: BrowserContext, url: string) => Promise<void>,
) {
  const appFolder = process.env.APP_FOLDER ?? 'dist/web'
  const services = await startLocalServices({ port: 0, appFolder, kitFolder })
  const { launchOptions, viewport, deviceScaleFactor, hasTouch, isMobile } = config.use!
  const browser = await chromium.launch(launchOptions)
  try {
    await fetch(`${services.url}/control/flags`, { method: 'POST', body: JSON.stringify(flags) })
    const context = await browser.newContext({ viewport, deviceScaleFactor, hasTouch, isMobile })
    await context.addInitScript(() => {
      // Without this value, the permission dialog for notifications would cover the measured page.
      localStorage['@notifications'] = JSON.stringify({ hasRequestedPermissions: true })
    })
    await measure(context, services.url)
  } finally {
    await browser.close()
    await services.close()
  }
}
