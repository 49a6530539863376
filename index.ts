import '@expo/metro-runtime'
import '@/app/silenceConsole'
import { registerRootComponent } from 'expo'
import { createElement, useEffect, useState } from 'react'
import { App } from '@/app/App'
import { selectDataSource } from '@/config'
import { connectLocalServices } from '@/platform/localServices'

/** In a mock build the app answers some of its requests itself; without the server it asks the network. */
async function startMockServer() {
  if (selectDataSource() !== 'MOCK') return
  const { server } = await import('@/mocks/server')
  server.listen()
}

const isConnected = connectLocalServices()
  .then(startMockServer)
  .catch(() => {})

/** A phone wants to show the app as soon as its code has run, so this is registered before anything is awaited. */
function Root() {
  const [isReady, setIsReady] = useState(false)
  useEffect(() => void isConnected.then(() => setIsReady(true)), [])
  return isReady ? createElement(App) : null
}

registerRootComponent(Root)
