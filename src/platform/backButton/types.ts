export type BackButton = {
  /**
   * Calls the listeners when the reader presses back, starting with the latest, until one of them returns true. Add a
   * listener while something is open that the press should close. Returns a function that removes the listener.
   */
  onPress(listener: () => boolean): () => void
  /**
   * Sets how many steps the reader can go back through the screens, and the function that goes back one step. Only used
   * in browsers: on Android, the native navigation handles the back button.
   */
  setScreens(behind: number, goBack: () => void): void
}
