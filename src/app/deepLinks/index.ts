/*
 * Registers the deep-link controller with the navigation module, as an import side effect.
 */
import { connectDeepLinks } from '@/navigation'
import { deepLinkingController } from './deepLinkingController'

connectDeepLinks(deepLinkingController)
