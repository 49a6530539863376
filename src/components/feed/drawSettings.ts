/** So many points around the visible part, a list keeps its items drawn. */
export const drawSettings = (_itemCount: number) => ({ drawDistance: 3000 })
