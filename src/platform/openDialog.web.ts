import { backButton } from './backButton'

/** Opens a modal dialog above the page. The back button also closes it. */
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
