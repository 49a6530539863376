import { silenceConsole } from '@/platform/console'

// A module of its own, so that it comes before all that the app imports.
silenceConsole()
