/** The phone's screen, in points, and what the system keeps of it for itself. */
export const device = {
  width: 390,
  height: 844,
  density: 2,
  statusBar: 36,
  navigationBar: 48,
  /** The height that a screen's own toolbar has below the status bar. */
  toolbar: 56,
}
