/** The list also renders the items up to 3000 points outside the visible area. */
export const getRenderSettings = (_itemCount: number) => ({ drawDistance: 3000 })
