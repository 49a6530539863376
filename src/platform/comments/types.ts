export type Conversation = {
  postId: string
  url: string
  title: string
  subtitle: string
  /** Empty when the story has no picture. */
  thumbnailUrl: string
}

/** The comment service's own views and its sign-on. */
export type CommentService = {
  /** Starts the service for the station's account there. */
  init(spotId: string): Promise<void>
  openFullConversation(conversation: Conversation): Promise<void>
  closeConversationView(): void
  /** Begins a sign-on with a first code, to be exchanged for the second. */
  startSSO(): Promise<{ code_a: string }>
  completeSSO(codeB: string): Promise<void>
  logout(): Promise<void>
}

/** "startLoginFlow" comes when somebody who is not signed on wants to write. */
export type CommentEvents = {
  addListener(event: 'startLoginFlow', listener: () => void): { remove(): void }
}
