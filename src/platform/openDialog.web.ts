import { backButton } from './backButton'

/**
 * Opens a modal dialog above the page. Unlike Android's alerts, the dialog closes when the reader presses Back. If it
 * stayed open, a second press would leave the app.
 */
export function openDialog(dialog: HTMLDialogElement) {
  const freeBackButton = backButton.onPress(() => {
    dialog.close()
    return true
  })
  dialog.addEventListener('close', () => {
    freeBackButton()
    dialog.remove()
  })
  document.body.append(dialog)
  dialog.showModal()
}
