/** Separates two parts of a line. */
export const Middot = ' · '
