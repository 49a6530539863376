type AlertButton = {
  text: string
  onPress?: () => void
  /** "destructive" marks an action that can't be undone. */
  style?: 'destructive' | 'cancel'
}

/** Shows the system's alert dialog. Each button closes the dialog, then calls its `onPress`. */
export type ShowAlert = (title: string, message: string, buttons: AlertButton[]) => void
