export type SignInButtonProps = {
  isDarkMode: boolean
  /** Station id in upper case. */
  stationId: string
  /** Closes the sheet. `isSignedIn` is true after a sign-in. */
  onBottomSheetDismiss?: (isSignedIn?: boolean) => void
  /** Called when a sign-in starts. Until `signIn` settles, the reader may be on a page outside the app. */
  onSignInStart?: (signIn: Promise<void>) => void
}
