import { connectDeepLinks } from '@/navigation'
import { deepLinkingController } from './deepLinkingController'
import { listenToOutsideLinks } from './outsideLinks'

connectDeepLinks(deepLinkingController)
listenToOutsideLinks()
