/**
 * A browser keeps a few hundred stories with ease, and scrolls by itself over those that are drawn. To draw
 * them anew each time that they come near would be by far the greatest part of the work.
 */
export const DRAW_DISTANCE = 1_000_000
