import { silenceConsole } from '@/platform/console'

// `index.ts` imports this module before the rest of the app, which may already log messages while it loads.
silenceConsole()
