export type BackButton = {
  /**
   * Asks `listener` when the reader presses back, the one added last first, until one answers true.
   * To be added while something is open that the press closes; the result removes it.
   */
  onPress(listener: () => boolean): () => void
  /** How many screens the reader can go back through, and how. A phone's navigation sees to it itself. */
  setScreens(behind: number, goBack: () => void): void
}
