/*
 * Builds the parameters of the login events and passes them to the analytics service. Each
 * exported sender turns its argument into a table keyed by `LoginAnalyticsSection` and hands it to
 * `send`, which makes the one call to the service. The prompt events build their tables
 * themselves, while the three authentication events share `describe`. The constant tables hold the
 * strings that callers pass in as values, so changing one changes what is logged.
 */
import type { AnalyticsParams } from '@/platform/analytics'
import { Events4, getAnalytics4, LoginAnalyticsSection } from '@/services/analytics'

/**
 * Makes a union of a constant table's values. For `LoginPromptDismissalMethod` that is 'X' |
 * 'tap_outside' | 'abandon', so callers pass the value, not the key.
 */
type ValueOf<Table> = Table[keyof Table]

export const IdentityPromptType = {
  appLoginDrawer: 'app_login_drawer',
  appleQuickPrompt: 'apple_quick_prompt',
  googleOneTap: 'google_one_tap',
} as const

export const LoginPromptDismissalMethod = {
  closeButton: 'X',
  tapOutside: 'tap_outside',
  appBackground: 'abandon',
} as const
export type LoginPromptDismissalMethod = ValueOf<typeof LoginPromptDismissalMethod>

/** Where the reader started to sign in. */
export const ActionSource = {
  appleQuickPrompt: 'apple_quick_prompt',
  meScreen: 'me_screen',
  authenticationStartScreen: 'app_start_screen',
  missing: '',
} as const
export type ActionSource = ValueOf<typeof ActionSource>

export const AuthenticationProvider = {
  apple: 'Apple',
  google: 'Google',
  facebook: 'Facebook',
  email: 'email_password',
} as const
export type AuthenticationProvider = ValueOf<typeof AuthenticationProvider>

/**
 * The station travels apart from the event's own parameters. `void` drops the result, so senders
 * return nothing to wait for.
 */
const send = (event: string, station: string | undefined, parameters: AnalyticsParams) =>
  void getAnalytics4().logEvent(event, { station }, parameters)

type PromptShown = {
  stationId: string
  contentGroup: string
  contentGroupSection: string
  identityPromptType: string
}

/**
 * `||` also replaces empty strings, which `??` would keep: a `contentGroup` of '' is logged as
 * 'Home', and a `contentGroupSection` of '' as null.
 */
export const sendLoginPromptShownAnalytics = (prompt: PromptShown) =>
  send(Events4.LoginPromptShown, prompt.stationId, {
    [LoginAnalyticsSection.IdentityPromptType]: prompt.identityPromptType,
    [LoginAnalyticsSection.ContentGroup]: prompt.contentGroup || 'Home',
    [LoginAnalyticsSection.ContentGroupSection]: prompt.contentGroupSection || null,
  })

type CtaClick = {
  stationId: string
  identityPromptType: string
  authenticationProvider: AuthenticationProvider
  clickText: string
}

export const sendLoginCtaTextClickAnalytics = (click: CtaClick) =>
  send(Events4.login_prompt_cta_clicked, click.stationId, {
    [LoginAnalyticsSection.IdentityPromptType]: click.identityPromptType,
    [LoginAnalyticsSection.Authentication_provider]: click.authenticationProvider,
    [LoginAnalyticsSection.Click_Text]: click.clickText,
  })

type PromptDismissed = {
  stationId: string
  identityPromptType: string
  dismissalMethod: LoginPromptDismissalMethod
}

export const sendLoginPromptDismissedAnalytics = (dismissal: PromptDismissed) =>
  send(Events4.login_prompt_dismissed, dismissal.stationId, {
    [LoginAnalyticsSection.IdentityPromptType]: dismissal.identityPromptType,
    [LoginAnalyticsSection.DismissalMethod]: dismissal.dismissalMethod,
  })

export type Auth = {
  stationId?: string
  authenticationProvider: AuthenticationProvider
  actionSource: string
}

/**
 * Picks its fields by name. `reportAuthSuccess` passes an object that also holds `baseUrl` and
 * `appleHint`, and these must not end up among the parameters.
 */
const describe = ({ authenticationProvider, actionSource }: Auth) => ({
  [LoginAnalyticsSection.Authentication_provider]: authenticationProvider,
  [LoginAnalyticsSection.ActionSource]: actionSource,
})

export const sendAuthStartAnalytics = (auth: Auth) => send(Events4.AuthStart, auth.stationId, describe(auth))

export const sendAuthSuccessAnalytics = (auth: Auth & { outcome: string }) =>
  send(Events4.AuthSuccess, auth.stationId, {
    ...describe(auth),
    [LoginAnalyticsSection.Outcome]: auth.outcome,
  })

export const sendAuthFailureAnalytics = (auth: Auth & { outcome: string }) =>
  send(Events4.AuthFailure, auth.stationId, {
    ...describe(auth),
    [LoginAnalyticsSection.Outcome]: auth.outcome,
  })
