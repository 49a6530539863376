import type { ReactNode } from 'react'

/** One component in one state. With `#name` in its URL, the gallery shows only this example. */
export type Example = { name: string; render: () => ReactNode }
