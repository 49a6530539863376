/** Screen size and system bars of the simulated phone, in density-independent pixels. */
export const device = {
  width: 390,
  height: 844,
  density: 2,
  statusBar: 36,
  navigationBar: 48,
  /** Height of a screen's own toolbar, without the status bar above it. */
  toolbar: 56,
}
