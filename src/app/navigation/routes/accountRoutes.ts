/*
 * Maps the names of the account, settings and help screens to their lazily loaded components and
 * header settings. `index.ts` spreads this map into `routes`, beside the maps of the other topics.
 * The header settings have the shape that `getScreenOptions` takes: without a `title` the header
 * shows the station's logo, while an empty one, as for `AUTHENTICATION_START`, leaves the middle
 * blank.
 */
import { SCREENS } from '@/navigation'
import { Locators } from '@/theme/Locators'
import { lazyScreen } from '../lazyScreen'
import type { Routes } from './Routes'

/**
 * `satisfies` checks the entries against `Routes` but keeps the exact keys. With a `: Routes`
 * annotation, each key would become optional, and `routes` in `index.ts`, which requires its
 * screens, would no longer compile.
 */
export const accountRoutes = {
  [SCREENS.AUTHENTICATION_START]: {
    component: lazyScreen(() => import('@/screens/AuthenticationStart')),
    header: { screen_type: 'exit', title: '', testID: Locators.RegistrationPromptCloseButton },
  },
  [SCREENS.MANAGE_ACCOUNT]: {
    component: lazyScreen(() => import('@/screens/ManageAccount')),
    header: { screen_type: 'back', title: 'Manage Account', headerShadowVisible: false },
  },
  [SCREENS.EDIT_PROFILE]: {
    component: lazyScreen(() => import('@/screens/EditProfile')),
    header: { screen_type: 'back', title: 'Edit Profile' },
  },
  [SCREENS.NEWSLETTER_PREFERENCES]: {
    component: lazyScreen(() => import('@/screens/NewsletterPreferences')),
    header: { screen_type: 'back', title: 'Newsletter Preferences' },
  },
  [SCREENS.CHANGE_PASSWORD]: {
    component: lazyScreen(() => import('@/screens/ChangePassword')),
    header: { screen_type: 'back' },
    isEdgeToEdge: true,
  },
  [SCREENS.CHANGE_PASSWORD_OPEN_MAIL]: {
    component: lazyScreen(() => import('@/screens/ChangePassword/openMail')),
    header: { screen_type: 'back' },
    isEdgeToEdge: true,
  },
  [SCREENS.ACCOUNT_DELETED]: {
    component: lazyScreen(() => import('@/screens/AccountDeleted')),
    header: { screen_type: 'exit' },
  },
  [SCREENS.SETTINGS]: {
    component: lazyScreen(() => import('@/screens/Settings')),
    header: { screen_type: 'back', title: 'App Settings' },
  },
  [SCREENS.SETTINGS_COPYRIGHT_POLICY]: {
    component: lazyScreen(() => import('@/screens/CopyrightPolicyLinks')),
    header: { screen_type: 'back' },
  },
  [SCREENS.HELP_SUPPORT]: {
    component: lazyScreen(() => import('@/screens/HelpSupport')),
    header: { screen_type: 'back', title: 'Help and Support' },
  },
  [SCREENS.WIDGET_ONBOARDING]: { component: lazyScreen(() => import('@/screens/WidgetOnBoarding')) },
} satisfies Routes
