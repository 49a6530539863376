/*
 * Shows a modal form that passes an e-mail address and a password to `onSubmit`. The inputs are
 * uncontrolled: the browser holds their values until the form is submitted, and the state here
 * covers only the running request and its last failure. The Cancel button, Escape and the back
 * button share one `cancel` function. The dialog never closes itself, so its owner has to unmount
 * it after a success or a cancellation.
 */
import { useEffect, useRef, useState, type CSSProperties, type SubmitEvent, type SyntheticEvent } from 'react'
import { useBackButton } from '../backButton/useBackButton'

type SignInDialogProps = {
  domain: string
  /** Signs the reader in. If this rejects, the dialog shows the error's message to the reader. */
  onSubmit(email: string, password: string): Promise<void>
  /**
   * Not called while `onSubmit` is pending.
   */
  onCancel(): void
}

/** Replaces the default border of inputs and buttons, which the web page's stylesheet removes. */
const outline = { border: '1px solid GrayText', borderRadius: 6 }

/**
 * The system colors and `light-dark()` follow `colorScheme`, so the dialog adapts to a dark theme
 * without a media query.
 */
const styles = {
  dialog: {
    colorScheme: 'light dark',
    background: 'Canvas',
    color: 'CanvasText',
    font: '16px system-ui, sans-serif',
    width: 'min(320px, calc(100vw - 32px))',
    boxSizing: 'border-box',
    padding: 24,
    border: '1px solid GrayText',
    borderRadius: 12,
    margin: 'auto',
  },
  form: { display: 'flex', flexDirection: 'column', gap: 16 },
  title: { margin: 0, fontSize: 22 },
  note: { margin: 0, fontSize: 13, lineHeight: 1.4 },
  label: { display: 'flex', flexDirection: 'column', gap: 4, fontSize: 14 },
  input: { ...outline, font: 'inherit', padding: 10, minWidth: 0 },
  error: { margin: 0, fontSize: 14, color: 'light-dark(#b00020, #ff8a80)' },
  button: { ...outline, font: 'inherit', padding: 12, cursor: 'pointer' },
} satisfies Record<string, CSSProperties>

/** Replaces the identity provider's sign-in page, which Android opens in the browser. */
export function SignInDialog({ domain, onSubmit, onCancel }: SignInDialogProps) {
  const dialog = useRef<HTMLDialogElement>(null)
  const [failure, setFailure] = useState('')
  const [isBusy, setIsBusy] = useState(false)

  // A modal dialog covers everything else, takes the focus and closes with Escape.
  useEffect(() => dialog.current?.showModal(), [])

  async function submit(event: SubmitEvent<HTMLFormElement>) {
    event.preventDefault()
    // Read the form before the first `await`: the browser resets `currentTarget` once the event
    // has been dispatched.
    const entries = new FormData(event.currentTarget)
    // Removes the alert of the previous try. If the next try fails with the same text, a new alert
    // element appears, which screen readers can announce again.
    setFailure('')
    setIsBusy(true)
    try {
      await onSubmit(String(entries.get('email')), String(entries.get('password')))
    } catch (error) {
      // Anything can be thrown, so values that aren't errors are converted to text.
      setFailure(error instanceof Error ? error.message : String(error))
      // Only a failure ends the busy state. After a success the buttons stay disabled, so the form
      // can't be sent twice before the owner removes the dialog.
      setIsBusy(false)
    }
  }

  /** Does nothing while the sign-in request is running, because the sign-in could still succeed. */
  function cancel(event?: SyntheticEvent) {
    // Without this, Escape would close the dialog element itself, even during a request. The
    // component would stay mounted with nothing to see, and `authorize` would stay pending.
    event?.preventDefault()
    if (!isBusy) onCancel()
  }
  useBackButton(true, cancel)

  return (
    <dialog ref={dialog} style={styles.dialog} aria-labelledby="sign-in-title" onCancel={cancel}>
      <form style={styles.form} onSubmit={submit}>
        <h1 id="sign-in-title" style={styles.title}>
          Sign in
        </h1>
        <p style={styles.note}>
          This page belongs to {domain}. In the demo any e-mail address works, with the password “demo”.
        </p>
        <label style={styles.label}>
          E-mail address
          <input
            style={styles.input}
            name="email"
            type="email"
            required
            autoComplete="username"
            defaultValue="robin.hale@reader.example"
          />
        </label>
        <label style={styles.label}>
          Password
          <input
            style={styles.input}
            name="password"
            type="password"
            required
            autoComplete="current-password"
            defaultValue="demo"
          />
        </label>
        {failure !== '' && (
          <p role="alert" style={styles.error}>
            {failure}
          </p>
        )}
        <button style={styles.button} type="submit" disabled={isBusy}>
          Continue
        </button>
        <button style={styles.button} type="button" disabled={isBusy} onClick={cancel}>
          Cancel
        </button>
      </form>
    </dialog>
  )
}
