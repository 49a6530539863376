/** So many points around the visible part, a list keeps its items drawn. */
export const DRAW_DISTANCE = 3000
