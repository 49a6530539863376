import { openDialog } from '../openDialog.web'
import { countOpen } from './openAlerts'

export { openAlerts } from './openAlerts'

const STYLE = `
  dialog.system-alert { border: 0; border-radius: 14px; padding: 20px; width: min(300px, 80vw);
    font: 15px/1.4 system-ui, sans-serif; color: #111; background: #fff; color-scheme: light; }
  dialog.system-alert::backdrop { background: rgba(0, 0, 0, 0.45); }
  dialog.system-alert h1 { font-size: 18px; margin: 0 0 8px; }
  dialog.system-alert p { margin: 0 0 16px; white-space: pre-line; overflow-wrap: anywhere; }
  dialog.system-alert button { border: 0; background: none; color: #0a58ca; font: inherit; font-weight: 600;
    padding: 10px 12px; margin: 0; cursor: pointer; }
  dialog.system-alert button.destructive { color: #b3261e; }
  dialog.system-alert footer { display: flex; flex-wrap: wrap; justify-content: flex-end; }
`

/** Shows a dialog element: the browser's own `alert` blocks the page and has only one button. */
export const showAlert = countOpen((title, message, buttons, onDismiss) => {
  const dialog = document.createElement('dialog')
  dialog.className = 'system-alert'
  dialog.setAttribute('role', 'alertdialog')
  const style = document.createElement('style')
  style.textContent = STYLE
  const heading = document.createElement('h1')
  heading.textContent = title
  const text = document.createElement('p')
  text.textContent = message
  const footer = document.createElement('footer')
  for (const { text: label, onPress, style: kind = '' } of buttons) {
    const button = document.createElement('button')
    button.className = kind
    button.textContent = label
    // Focus the cancel button. If the reader presses a key twice by mistake, the first press opens the alert, and the
    // second press only cancels it.
    button.autofocus = kind === 'cancel'
    button.onclick = () => {
      dialog.close(label)
      onPress?.()
    }
    footer.append(button)
  }
  dialog.append(style, heading, text, footer)
  // `returnValue` is empty if the reader has closed the dialog with Back or Escape instead of a button.
  dialog.onclose = () => dialog.returnValue || onDismiss()
  openDialog(dialog)
})
