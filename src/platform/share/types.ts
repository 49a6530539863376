export type ShareContent = {
  url: string
  /** Subject line for e-mail apps. */
  subject: string
  message: string
}

/** Opens the system's share sheet. Rejects when it can't be opened, but not when the reader closes it. */
export type OpenShareSheet = (content: ShareContent) => Promise<{ isShared: boolean }>
