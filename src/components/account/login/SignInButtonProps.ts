export type SignInButtonProps = {
  isDarkMode: boolean
  /** In capitals. */
  stationId: string
  /** Closes the sheet; true after a sign-in. */
  onBottomSheetDismiss?: (isSignedIn?: boolean) => void
  /** Told of each sign-in that begins: until it ends, the reader may be on a page outside the app. */
  onSignInStart?: (signIn: Promise<void>) => void
}
