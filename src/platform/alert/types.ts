type AlertButton = {
  text: string
  onPress?: () => void
  /** "destructive" warns of what cannot be undone. */
  style?: 'destructive' | 'cancel'
}

/** Shows the system's dialog; a button closes it and then does what is its own. */
export type ShowAlert = (title: string, message: string, buttons: AlertButton[]) => void
