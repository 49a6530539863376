export type BackButton = {
  /**
   * Asks `listener` when the reader presses back, the one added last first, until one answers true.
   * The result removes it.
   */
  onPress(listener: () => boolean): () => void
}
