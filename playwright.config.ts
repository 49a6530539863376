import { defineConfig } from '@playwright/test'
import { findChromium } from './scripts/chromium'

export default defineConfig({
  testDir: 'tests',
  projects: [
    { name: 'browser', testMatch: '**/*.journey.ts', testIgnore: '**/start.journey.ts' },
    // By itself: it keeps every core busy.
    { name: 'start', testMatch: '**/start.journey.ts' },
    { name: 'phone', testMatch: '**/*.walk.ts', timeout: 180_000 },
  ],
  fullyParallel: true,
  timeout: 60_000,
  // A busy machine draws the first screen late.
  expect: { timeout: 15_000 },
  // It also drops frames of a drag now and then; a fault fails each time.
  retries: 2,
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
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
