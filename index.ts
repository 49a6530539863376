import '@expo/metro-runtime'
import '@/app/silenceConsole'
import { registerRootComponent } from 'expo'
import { createElement, useEffect, useState } from 'react'
import { App } from '@/app/App'
import { selectDataSource } from '@/config'
import { connectLocalServices } from '@/platform/localServices'

/**
 * In mock builds, a server inside the app responds to some requests. If it fails to start, the requests go to the
 * network.
 */
async function startMockServer() {
  if (selectDataSource() !== 'MOCK') return
  const { server } = await import('@/mocks/server')
  server.listen()
}

const isConnected = connectLocalServices()
  .then(startMockServer)
  .catch(() => {})

/** Android needs a root component as soon as the bundle has run, but `App` has to wait for the local services. */
function Root() {
  const [isReady, setIsReady] = useState(false)
  useEffect(() => void isConnected.then(() => setIsReady(true)), [])
  return isReady ? createElement(App) : null
}

registerRootComponent(Root)
