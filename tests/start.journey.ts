/*
 * Runs one long journey against the development server that `npm start` launches. The
 * worker-scoped `serverUrl` fixture finds a free port, starts the server in its own process group,
 * waits for an answer and kills the group at the end. The server's output collects in `terminal`,
 * which explains a failed start and is searched for stack traces after the journey.
 */
import { spawn } from 'node:child_process'
import { createServer, type AddressInfo } from 'node:net'
import { setTimeout as wait } from 'node:timers/promises'
import { expectPlaying } from './playback'
import { bottomTab } from './bottomTab'
import { expect, test as built } from './fixtures'

/** Long timeout, because the bundler starts with an empty cache and bundles each screen when it first opens. */
const TIMEOUT_MS = 300_000

/**
 * Port 0 lets the system choose. The port is passed on only after the probe has closed, because
 * the server could not bind to it before.
 */
const freePort = () =>
  new Promise<number>((found) => {
    const probe = createServer().listen(0, () => {
      const { port } = probe.address() as AddressInfo
      probe.close(() => found(port))
    })
  })

let terminal = ''

const test = built.extend<object, { serverUrl: string }>({
  serverUrl: [
    async ({}, provide) => {
      const port = await freePort()
      // `detached` creates a process group, so that `end` also stops the processes that npm has started.
      const app = spawn('npm', ['start'], { detached: true, env: { ...process.env, PORT: String(port) } })
      const end = () => process.kill(-app.pid!, 'SIGKILL')
      // Covers a worker that exits before the fixture's own cleanup; after a normal run, the
      // handler is removed again.
      process.once('exit', end)
      for (const output of [app.stdout, app.stderr]) output.on('data', (text) => (terminal += text))

      const url = `http://localhost:${port}`
      // Any HTTP response ends the wait, even an error status, since `fetch` rejects only when no
      // connection succeeds.
      while (!(await fetch(url).catch(() => false))) {
        if (app.exitCode !== null) throw new Error(terminal)
        await wait(200)
      }
      await provide(url)
      process.off('exit', end)
      end()
    },
    { scope: 'worker', timeout: TIMEOUT_MS },
  ],
})

test.use({ actionTimeout: 60_000 })

test('a newcomer sees the weather, a story with its video, and a clip', async ({ page, services }) => {
  test.setTimeout(TIMEOUT_MS)
  const { uuid } = await services.addStory({
    title: 'Boats in the harbor',
    html: '<kx-embed data-embed-type="youtube" data-embed-file="https://www.youtube.com/watch?v=harbor"></kx-embed>',
  })
  await page.goto('/')
  await expect(page.getByTestId('NewsFeedWeatherWidget')).toBeVisible({ timeout: TIMEOUT_MS })

  await bottomTab(page, 'Weather').tap()
  await page.getByPlaceholder('Port Alden, WA').waitFor()

  await bottomTab(page, 'Clips').tap()
  await page.getByTestId('ShortsOnboardOverlayButton').tap()
  await expectPlaying(page.getByTestId('ShortsYoutubeEmbedWebView').first().contentFrame().locator('body'))

  await page.evaluate(
    (id) => window.platform!.send('openRoute', { name: 'Story', params: { uuid: id } }),
    uuid,
  )
  const video = page.getByTestId('YouTubeEmbedWebView').contentFrame()
  await video.locator('video').click()
  await expectPlaying(video.locator('body'))

  // Matches lines that start with spaces and 'at', the form of a stack trace in Node.js.
  expect(terminal).not.toMatch(/^ +at /m)
})
