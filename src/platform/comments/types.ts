export type Conversation = {
  postId: string
  url: string
  title: string
  subtitle: string
  /** Empty when the story has no picture. */
  thumbnailUrl: string
  /** Nobody can write in it. */
  isReadOnly: boolean
}

/** The comment service's own views and its sign-on. */
export type CommentService = {
  /** Starts the service for the station's account there. */
  init(spotId: string): Promise<void>
  /** Fails when the service cannot show it. */
  openFullConversation(conversation: Conversation): Promise<void>
  closeConversationView(): void
  /** Begins a sign-on with a first code, to be exchanged for the second. */
  startSSO(): Promise<{ code_a: string }>
  completeSSO(codeB: string): Promise<void>
  logout(): Promise<void>
}

export type CommentEvents = {
  /**
   * "startLoginFlow" comes when somebody who is not signed on wants to write, "renewSSO" when a sign-on has run out.
   * The service waits for the listener's end.
   */
  addListener(event: 'startLoginFlow' | 'renewSSO', listener: () => Promise<void>): { remove(): void }
}

/** A conversation that the app is to lay over its screens. */
export type OpenConversation = {
  conversation: Conversation
  /** Closes it: with an error, as one that cannot be shown. */
  end(error?: unknown): void
}

export type UseOpenConversation = () => OpenConversation | undefined

export type ConversationViewProps = OpenConversation & {
  colors: { isDark: boolean; background: string; brand: string }
}
