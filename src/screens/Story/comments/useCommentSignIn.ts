import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { selectPropertyConfigId } from '@/config'
import { selectAgreedReader, setAgreedReader } from '@/data/commenting'
import { selectBaseUrl } from '@/data/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { auth0Api, fetchUserDataDirect, useFindAccountByIdQuery, type UserAccount } from '@/data/profile'
import { getAuthReturnUrl, isAuthLoginUserCancellation, loginWithAuth0 } from '@/data/signIn'
import { wait } from '@/lib/wait'
import { push, SCREENS, useAppNavigation } from '@/navigation'
import { showAlert } from '@/platform/alert'
import { SpotIMAPI, SpotIMEventEmitter } from '@/platform/comments'
import { useIdentity } from '@/platform/identity'
import { hasAcceptedTerms, hasScreenName } from './commentAccess'
import { logInToOpenWeb } from './logInToOpenWeb'

const TRIES = 3
const PAUSE_MS = 300

/** Right after a sign-in the account may not be there at once. */
async function fetchAccount(contentUrl: string): Promise<UserAccount> {
  for (let tried = 1; ; tried++) {
    try {
      return await fetchUserDataDirect(contentUrl)
    } catch (error) {
      if (tried === TRIES) throw error
      await wait(PAUSE_MS)
    }
  }
}

/**
 * Leads a reader who wants to comment through what is still missing: sign-in, screen name, terms. Whoever has all
 * three is signed on to the comment service.
 */
export function useCommentSignIn(openConversationView: () => void) {
  const { user, authorize, getCredentials } = useIdentity()
  const { data: account } = useFindAccountByIdQuery()
  const contentUrl = useAppSelector(selectBaseUrl)
  const navigation = useAppNavigation()
  const isFocused = useIsFocused()
  const isRunning = useRef(false)
  const dispatch = useAppDispatch()
  const agreedReader = useAppSelector(selectAgreedReader)
  const hasAgreed =
    (agreedReader !== undefined && agreedReader === user?.sub) || (account && hasAcceptedTerms(account))

  // An account that was asked for before the reader chose a name here may still come without it.
  const [hasNewName, setHasScreenName] = useState(false)
  const latestAccount = account && (hasScreenName(account) || !hasNewName) ? account : undefined

  // Ends when the reader signs out or leaves the story.
  const visit = useRef<AbortController>(undefined)
  useEffect(() => {
    const begun = (visit.current = new AbortController())
    return () => begun.abort()
  }, [user?.sub])

  const leadOn = async () => {
    const signal = visit.current?.signal
    const isSignedIn = (await getCredentials()) !== null
    if (!isSignedIn) await loginWithAuth0({ authorize, returnTo: getAuthReturnUrl() })
    const current = (isSignedIn && latestAccount) || (await fetchAccount(contentUrl))

    const { user_id } = current
    const setHasAgreedOpenweb = (isAgreed: boolean) =>
      void dispatch(setAgreedReader(isAgreed ? user_id : undefined))
    if (hasScreenName(current) && (hasAcceptedTerms(current) || agreedReader === user_id)) {
      if (isSignedIn) await logInToOpenWeb(current, selectPropertyConfigId() ?? '', signal)
      // Whoever has just signed in is signed on below, as soon as all of the app has the account.
      else void dispatch(auth0Api.util.upsertQueryData('findAccountById', user_id, current))
      return
    }
    // Whoever has left the story meanwhile is asked for nothing more.
    if (!navigation.isFocused()) return
    const addTermsOfService = () => push(SCREENS.OPENWEB_TC, { setHasAgreedOpenweb, openConversationView })
    const addScreenName = () =>
      push(SCREENS.UPDATE_SCREEN_NAME, { setHasScreenName, setHasAgreedOpenweb, openConversationView })
    SpotIMAPI.closeConversationView()
    if (hasScreenName(current)) addTermsOfService()
    else addScreenName()
  }

  const onSignInWanted = useEffectEvent(async () => {
    if (isRunning.current) return
    isRunning.current = true
    try {
      await leadOn()
    } catch (error) {
      // The reader stays in the conversation, where the next press tries again.
      if (navigation.isFocused() && !isAuthLoginUserCancellation(error))
        showAlert('Sign In Failed', '', [{ text: 'OK' }])
    }
    isRunning.current = false
  })

  const writer = account && hasAgreed && hasScreenName(account) ? account : undefined
  const signOn = useEffectEvent(async (signal?: AbortSignal) => {
    if (writer) await logInToOpenWeb(writer, selectPropertyConfigId() ?? '', signal)
  })

  useEffect(() => {
    if (!isFocused) return
    const listeners = [
      SpotIMEventEmitter.addListener('startLoginFlow', () => onSignInWanted()),
      SpotIMEventEmitter.addListener('renewSSO', () => signOn(visit.current?.signal)),
    ]
    return () => listeners.forEach((listener) => listener.remove())
  }, [isFocused])

  useEffect(() => {
    if (!writer) return
    const change = new AbortController()
    signOn(change.signal).catch(() => {
      // The service's view goes on asking for a sign-in.
    })
    return () => change.abort()
  }, [writer])
}
