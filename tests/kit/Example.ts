import type { ReactNode } from 'react'

/** One component in one state; `#name` in the page's address shows it alone. */
export type Example = { name: string; render: () => ReactNode }
