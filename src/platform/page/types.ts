/** Sets CSS variables for the whole page, since dialogs are drawn beside the app's own elements. */
export type SetPageVariables = (variables: Record<string, string>) => void
