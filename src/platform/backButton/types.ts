export type BackButton = {
  /**
   * Adds a listener for back presses. Add it only while something is open that the press closes, such as a drawer. The
   * latest listener is called first. If a listener returns false, the previously added listener is called. Returns a
   * function that removes the listener.
   */
  onPress(listener: () => boolean): () => void
  /**
   * Sets how many steps the reader can go back through the screens, and the function that goes back one step. Only used
   * in browsers: on Android, the native navigation handles the back button.
   */
  setScreens(behind: number, goBack: () => void): void
}
