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

/** Retries, because the account may not be available immediately after a sign-in. */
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
 * Guides a reader who wants to comment through the steps that are still missing: sign-in, screen name, terms. A reader
 * who has completed all three is signed in to the comment service.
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

  // After the reader has chosen a screen name, an earlier request can still return the account without the name. Ignore
  // such an account.
  const [hasNewName, setHasScreenName] = useState(false)
  const latestAccount = account && (hasScreenName(account) || !hasNewName) ? account : undefined

  // Cancels a running sign-in to the comment service when the reader signs out or leaves the story.
  const visit = useRef<AbortController>(undefined)
  useEffect(() => {
    const controller = (visit.current = new AbortController())
    return () => controller.abort()
  }, [user?.sub])

  const continueSignIn = async () => {
    const signal = visit.current?.signal
    const isSignedIn = (await getCredentials()) !== null
    if (!isSignedIn) await loginWithAuth0({ authorize, returnTo: getAuthReturnUrl() })
    const current = (isSignedIn && latestAccount) || (await fetchAccount(contentUrl))

    const { user_id } = current
    const setHasAgreedOpenweb = (isAgreed: boolean) =>
      void dispatch(setAgreedReader(isAgreed ? user_id : undefined))
    if (hasScreenName(current) && (hasAcceptedTerms(current) || agreedReader === user_id)) {
      if (isSignedIn) await logInToOpenWeb(current, selectPropertyConfigId() ?? '', signal)
      // After a new sign-in, put the account in the store. The effect below then signs the reader in to the comment
      // service.
      else void dispatch(auth0Api.util.upsertQueryData('findAccountById', user_id, current))
      return
    }
    // If the reader has left the story in the meantime, skip the remaining steps.
    if (!navigation.isFocused()) return
    const addTermsOfService = () => push(SCREENS.OPENWEB_TC, { setHasAgreedOpenweb, openConversationView })
    const addScreenName = () =>
      push(SCREENS.UPDATE_SCREEN_NAME, { setHasScreenName, setHasAgreedOpenweb, openConversationView })
    SpotIMAPI.closeConversationView()
    if (hasScreenName(current)) addTermsOfService()
    else addScreenName()
  }

  const handleSignInRequest = useEffectEvent(async () => {
    if (isRunning.current) return
    isRunning.current = true
    try {
      await continueSignIn()
    } catch (error) {
      // The comments stay open, so the reader can press the same button again.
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
      SpotIMEventEmitter.addListener('startLoginFlow', () => handleSignInRequest()),
      SpotIMEventEmitter.addListener('renewSSO', () => signOn(visit.current?.signal)),
    ]
    return () => listeners.forEach((listener) => listener.remove())
  }, [isFocused])

  useEffect(() => {
    if (!writer) return
    const change = new AbortController()
    signOn(change.signal).catch(() => {
      // No error message is needed, because the comments keep asking the reader to sign in.
    })
    return () => change.abort()
  }, [writer])
}
