import { spawn } from 'node:child_process'
import { existsSync, readFileSync, rmSync } from 'node:fs'
import { createServer } from 'node:net'
import { join, resolve } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import { buildVariables } from '../phone/buildVariables'
import { projectStamp, STAMP_FILE } from '../phone/projectStamp'
import { chooseStation } from '../stations'

const port = Number(process.env.PORT || 8081)
const url = `http://localhost:${port}`

const checkPort = () =>
  new Promise<void>((free, taken) => {
    const probe = createServer().listen(port, () => probe.close(() => free()))
    probe.once('error', ({ message }) =>
      taken(new Error(`Cannot listen on port ${port} (${message}). Choose another: PORT=8090 npm start`)),
    )
  })

/**
 * Deletes the Android project if it was made for another station or from older files. Expo only generates a project if
 * there is none.
 */
function deleteOutdatedAndroidProject() {
  const project = resolve(__dirname, '../android')
  const stamp = join(project, STAMP_FILE)
  const isCurrent = existsSync(stamp) && readFileSync(stamp, 'utf8') === projectStamp()
  if (!isCurrent) rmSync(project, { recursive: true, force: true })
}

/** Serves the app and the local services, which stand in for the outside services, at the same URL. */
async function start() {
  // Throws if the station doesn't exist. Otherwise, a mistyped name would delete the current Android project below.
  chooseStation(buildVariables.STATION)
  await checkPort()
  const [command = 'start', ...options] = process.argv.slice(2)
  if (command === 'run:android') deleteOutdatedAndroidProject()
  const expo = require.resolve('expo/bin/cli')
  const app = spawn(process.execPath, [expo, command, '--port', String(port), ...options], {
    // Without stdin, Expo doesn't ask questions. In offline mode, it needs neither an account nor a connection.
    stdio: ['ignore', 'inherit', 'inherit'],
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      // Prevents output that doesn't apply here (keyboard shortcuts, a QR code for another app) and the download of a
      // debugger.
      ...(command === 'start' && { EXPO_UNSTABLE_HEADLESS: '1' }),
      EXPO_PUBLIC_SIMULATOR: '1',
      EXPO_PUBLIC_LOCAL_SERVICES: 'same-origin',
    },
  })
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => app.kill(signal))
  app.on('exit', (code) => process.exit(code ?? 0))

  while (!(await fetch(`${url}/status`).catch(() => false))) await wait(200)
  console.log(`\nOpen ${url} in a browser, best in a window as narrow as a phone.`)
  console.log('The first time it takes a minute. Ctrl-C stops everything.\n')
}

start().catch((error: Error) => {
  console.error(error.message)
  process.exitCode = 1
})
