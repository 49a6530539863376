/**
 * Stands in for Android's alert module: `showAlert` stores the buttons and the callback, and
 * `answerDialog` later looks up a button by its label and reports its code to that callback. A
 * second `showAlert` replaces the first dialog, whose callback then never runs.
 */
type Buttons = { buttonPositive?: string; buttonNegative?: string; buttonNeutral?: string }
type Dialog = Buttons & { answer: (action: string, button: number) => void }

const CODES = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }

/** Simulates Android's system dialogs. Keeps the last dialog open until `answerDialog` is called. */
export function createDialogs() {
  let open: Dialog | undefined

  const DialogManagerAndroid = {
    getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...CODES }),
    showAlert(buttons: Buttons, _: unknown, answer: Dialog['answer']) {
      open = { ...buttons, answer }
    },
  }
  function answerDialog(label: string) {
    const button = (Object.keys(CODES) as (keyof Buttons)[]).find((key) => open?.[key] === label)
    if (!button) return 'not there'
    const { answer } = open!
    // Cleared before the callback runs, so that a dialog which the callback opens isn't wiped out.
    open = undefined
    answer('buttonClicked', CODES[button])
    return 'done'
  }
  return { answerDialog, modules: { DialogManagerAndroid } }
}
