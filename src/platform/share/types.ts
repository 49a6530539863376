export type ShareContent = {
  url: string
  /** For apps that send mail. */
  subject: string
  message: string
}

/** Opens the system's share sheet. Rejects when it cannot be opened; a reader who closes it shares nothing. */
export type OpenShareSheet = (content: ShareContent) => Promise<{ isShared: boolean }>
