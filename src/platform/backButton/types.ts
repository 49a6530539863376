export type BackButton = {
  /**
   * Calls the listeners when the reader presses back, starting with the latest, until one of them returns true. Add a
   * listener while something is open that the press should close. Returns a function that removes the listener.
   */
  onPress(listener: () => boolean): () => void
  /** Sets how many screens the reader can go back through, and how. Android's native navigation does this itself. */
  setScreens(behind: number, goBack: () => void): void
}
