export type Conversation = {
  postId: string
  url: string
  title: string
  subtitle: string
  /** Empty when the story has no image. */
  thumbnailUrl: string
  isReadOnly: boolean
}

export type CommentService = {
  /** Sets the station's account at the comment service. */
  init(spotId: string): Promise<void>
  /** Resolves when the conversation is closed. Rejects when the service can't show it. */
  openFullConversation(conversation: Conversation): Promise<void>
  closeConversationView(): void
  /** Starts a sign-on. The app must exchange the returned code for a second code, and pass that to `completeSSO`. */
  startSSO(): Promise<{ code_a: string }>
  completeSSO(codeB: string): Promise<void>
  logout(): Promise<void>
}

export type CommentEvents = {
  /**
   * Emits "startLoginFlow" when a reader who is not signed on wants to write a comment, and "renewSSO" when a sign-on
   * has expired. The service waits until the listener's promise settles.
   */
  addListener(event: 'startLoginFlow' | 'renewSSO', listener: () => Promise<void>): { remove(): void }
}

/** A conversation that the app must show above its screens. */
export type OpenConversation = {
  conversation: Conversation
  /** Closes the conversation. Pass an error if the conversation can't be shown. */
  end(error?: unknown): void
}

export type UseOpenConversation = () => OpenConversation | undefined

export type ConversationViewProps = OpenConversation & {
  colors: { isDark: boolean; background: string; brand: string }
}
