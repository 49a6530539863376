import { silenceConsole } from '@/platform/console'

// This is a separate module, so that it can be imported, and run, before the rest of the app.
silenceConsole()
