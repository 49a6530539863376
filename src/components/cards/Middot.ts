/**
 * Dot with a space on each side, for separators and page dots.
 */
export const Middot = ' · '
