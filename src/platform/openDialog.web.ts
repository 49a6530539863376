import { backButton } from './backButton'

/** Lays a dialog over the page until it closes, which Back does, too. */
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
