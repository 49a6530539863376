/** The browser's page around the app. */
export type Page = {
  /** Sets CSS variables for the whole page, since dialogs are drawn beside the app's own elements. */
  setPageVariables(variables: Record<string, string>): void
  /** To call as a drag ends: a mouse then also clicks what lies below it, which the reader does not mean. */
  dropClickOfDrag(): void
}
