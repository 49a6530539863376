import { spawn } from 'node:child_process'
import { existsSync, readFileSync, rmSync } from 'node:fs'
import { createServer } from 'node:net'
import { join, resolve } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import { buildVariables } from '../phone/buildVariables'
import { projectStamp, STAMP_FILE } from '../phone/projectStamp'
import { chooseStation } from '../stations'

const port = Number(process.env.PORT || 8081)
const address = `http://localhost:${port}`

const checkPort = () =>
  new Promise<void>((free, taken) => {
    const probe = createServer().listen(port, () => probe.close(() => free()))
    probe.once('error', ({ message }) =>
      taken(new Error(`Cannot listen on port ${port} (${message}). Choose another: PORT=8090 npm start`)),
    )
  })

/** The Android project is made when there is none: one of another station, or of older files, has to go. */
function dropOldPhoneProject() {
  const project = resolve(__dirname, '../android')
  const stamp = join(project, STAMP_FILE)
  const isCurrent = existsSync(stamp) && readFileSync(stamp, 'utf8') === projectStamp()
  if (!isCurrent) rmSync(project, { recursive: true, force: true })
}

/** Serves the app and, under the same address, what stands in for the outside services. */
async function start() {
  // A mistyped name has to fail before the project of another station is dropped.
  chooseStation(buildVariables.STATION)
  await checkPort()
  const [command = 'start', ...options] = process.argv.slice(2)
  if (command === 'run:android') dropOldPhoneProject()
  const expo = require.resolve('expo/bin/cli')
  const app = spawn(process.execPath, [expo, command, '--port', String(port), ...options], {
    // Without a terminal of its own it asks nothing; it needs neither an account nor a connection.
    stdio: ['ignore', 'inherit', 'inherit'],
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      // It would offer keys that it doesn't hear and a code for another app, and download a debugger.
      ...(command === 'start' && { EXPO_UNSTABLE_HEADLESS: '1' }),
      EXPO_PUBLIC_SIMULATOR: '1',
      EXPO_PUBLIC_LOCAL_SERVICES: 'same-origin',
    },
  })
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => app.kill(signal))
  app.on('exit', (code) => process.exit(code ?? 0))

  while (!(await fetch(`${address}/status`).catch(() => false))) await wait(200)
  console.log(`\nOpen ${address} in a browser. The first time it takes a minute. Ctrl-C stops everything.\n`)
}

start().catch((error: Error) => {
  console.error(error.message)
  process.exitCode = 1
})
