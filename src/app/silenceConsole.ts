import { silenceConsole } from '@/platform/console'

// This is a separate module, so that `index.ts` can import it before the rest of the app.
silenceConsole()
