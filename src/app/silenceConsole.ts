import { silenceConsole } from '@/platform/console'

// `index.ts` imports this module before the rest of the app, because other modules can log messages while they load.
silenceConsole()
