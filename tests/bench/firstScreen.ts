import { startLocalServices } from '../../local-services/server'
import { startPhone, type Phone } from '../phone/phone'

type Moment = { name: string; isReached: (phone: Phone) => boolean }

const moments: Moment[] = [
  { name: 'first frame', isReached: ({ screen }) => screen.all().length > 0 },
  { name: 'splash screen', isReached: ({ find }) => !!find('screen-splash-station-graphic') },
  { name: 'first stories', isReached: ({ find }) => !!find(/_teaser_pos_/) },
]

/** Logs how much code the app has run when it reaches each moment in `moments`. Resolves after the last moment. */
const logMoments = (phone: Phone) =>
  new Promise<void>((end) => {
    const waiting = [...moments]
    const { update } = phone.screen
    phone.screen.update = (views) => {
      const moved = update(views)
      while (waiting[0]?.isReached(phone)) {
        const { modules, bytes } = phone.ran
        console.log(`${waiting.shift()!.name}: ${modules} modules, ${(bytes / 1e6).toFixed(1)} MB`)
      }
      if (waiting.length === 0) end()
      return moved
    }
  })

/** Starts the Android app, and logs how much of its code has run when the reader sees the first screens. */
async function measure() {
  const services = await startLocalServices({ port: 0 })
  const phone = await startPhone(services.url, 'light')
  await logMoments(phone)
  // Without this call, the running app would keep the process alive.
  process.exit()
}

void measure()
