import '@expo/metro-runtime'
import { registerRootComponent } from 'expo'
import { App } from '@/app/App'
import { selectDataSource } from '@/config'
import { connectLocalServices } from '@/platform/localServices'

/** In a mock build the app answers some of its requests itself; without the server it asks the network. */
async function startMockServer() {
  if (selectDataSource() !== 'MOCK') return
  const { server } = await import('@/mocks/server')
  server.listen()
}

void connectLocalServices()
  .then(startMockServer)
  .finally(() => registerRootComponent(App))
