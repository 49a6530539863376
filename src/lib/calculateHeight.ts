/** The height that keeps the proportion `ratioHeight` to `ratioWidth` at a given width. */
export const calculateHeight = (width: number, ratioHeight: number, ratioWidth: number) =>
  (width * ratioHeight) / ratioWidth
