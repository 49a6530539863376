import { spawn } from 'node:child_process'
import { startLocalServices } from '../local-services/server'

const SERVICES_PORT = 4300
const APP_PORT = 8081

/** Starts the demo: the local services, and the app in the browser that talks to them. */
async function start() {
  const services = await startLocalServices({ port: SERVICES_PORT })

  const expo = require.resolve('expo/bin/cli')
  const app = spawn(process.execPath, [expo, 'start', '--port', String(APP_PORT)], {
    // Without a terminal of its own it asks nothing; it needs neither an account nor a connection.
    stdio: ['ignore', 'inherit', 'inherit'],
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_SIMULATOR: '1',
      EXPO_PUBLIC_LOCAL_SERVICES: services.url,
    },
  })
  console.log(`\nOpen http://localhost:${APP_PORT} in a browser. Ctrl-C stops everything.\n`)

  const stop = () => app.kill('SIGINT')
  process.on('SIGINT', stop)
  process.on('SIGTERM', stop)
  app.on('exit', async (code) => {
    await services.close()
    process.exit(code ?? 0)
  })
}

start().catch((error: Error) => {
  console.error(error.message)
  process.exit(1)
})
