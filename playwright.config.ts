import { defineConfig } from '@playwright/test'
import { findChromium } from './scripts/chromium'

// A time zone far from UTC, which most servers use. Otherwise, a time that is wrongly shown in UTC looks right.
// The local services and the simulated phone run in the processes of Playwright, so they use it, too.
process.env.TZ ??= 'America/Los_Angeles'

export default defineConfig({
  testDir: 'tests',
  projects: [
    { name: 'browser', testMatch: '**/*.journey.ts', testIgnore: '**/start.journey.ts' },
    // Separate from the other journeys, because it keeps every CPU core busy.
    { name: 'start', testMatch: '**/start.journey.ts' },
    { name: 'phone', testMatch: '**/*.walk.ts', timeout: 180_000 },
  ],
  fullyParallel: true,
  timeout: 60_000,
  // On a busy machine, the first screen can take longer than Playwright's default limit of 5 s.
  expect: { timeout: 15_000 },
  // On a busy machine, a drag can lose frames, so that its test fails. A real bug also fails the retries.
  retries: 2,
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    timezoneId: process.env.TZ,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    },
  },
})
