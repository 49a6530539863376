import {
  createApi,
  skipToken,
  type BaseQueryFn,
  type FetchBaseQueryError,
} from '@reduxjs/toolkit/query/react'
import { selectSiteSlug } from '@/config'
import { toError } from '@/lib/errors'
import { useIdentity } from '@/platform/identity'
import { selectBaseUrl } from '../config'
import { HttpClient, NetworkError } from '../http'
import type { RootState } from '../rootReducer'
import { getReaderCredentials } from './readerCredentials'
import {
  requestMetadataChange,
  requestUserAccount,
  type MetadataChange,
  type ReaderChange,
  type SignedInReader,
} from './requests'
import type { UserAccount } from './types'

const unauthorized = (error: string) => ({
  error: { status: 401, data: { error, kind: 'UNAUTHORIZED' } },
})

function toQueryError(caught: unknown): FetchBaseQueryError {
  const { status, data } = (caught instanceof NetworkError && caught.response) || {}
  return status ? { status, data } : { status: 'FETCH_ERROR', error: toError(caught).message }
}

type ReaderRequest = (client: HttpClient, reader: SignedInReader) => Promise<unknown>

/** Sends a request for the signed-in reader. While nobody is signed in, sends nothing and returns an error. */
const customBaseQuery: BaseQueryFn<ReaderRequest, unknown, FetchBaseQueryError> = async (request, api) => {
  const credentials = await getReaderCredentials().catch(() => null)
  if (!credentials) return unauthorized('Authentication required')
  const { userId, accessToken } = credentials
  if (!userId) return unauthorized('Failed to extract user info from token')
  const baseUrl = selectBaseUrl(api.getState() as RootState)
  try {
    const reader = { siteSlug: selectSiteSlug() ?? '', baseUrl, userId, accessToken }
    return { data: await request(new HttpClient(), reader) }
  } catch (caught) {
    return { error: toQueryError(caught) }
  }
}

/** API of the profile service: the account of the signed-in reader. */
export const auth0Api = createApi({
  reducerPath: 'auth0Api',
  tagTypes: ['User'],
  baseQuery: customBaseQuery,
  endpoints: (build) => ({
    /** The argument is the reader's id. The request does not use it, but each reader gets a separate cache entry. */
    findAccountById: build.query<UserAccount, string>({
      query: () => requestUserAccount,
      providesTags: ['User'],
    }),
    /** Applies the change to a newly fetched account, because the cached account may be outdated. */
    updateUserAccount: build.mutation<UserAccount | null, ReaderChange>({
      query: (change) => (client, reader) => requestMetadataChange(client, reader, change),
      // Fetch the account again after a failure too: the change may have been saved, and only the response lost.
      invalidatesTags: (changed) => (changed === null ? [] : ['User']),
      /** Shows the saved change immediately, before the account has been fetched again. */
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        const result = await queryFulfilled.catch(() => undefined)
        if (!result?.data) return
        const { user_id, user_metadata } = result.data
        const showChange = (account: UserAccount) => ({ ...account, user_metadata })
        dispatch(auth0Api.util.updateQueryData('findAccountById', user_id, showChange))
      },
    }),
  }),
})

/** If another reader signs in before a change is sent, the change is dropped. */
export function useUpdateUserAccountMutation() {
  const { user } = useIdentity()
  const [update, state] = auth0Api.useUpdateUserAccountMutation()
  const updateOwn = (change: MetadataChange) =>
    update((current, userId) => (userId === user?.sub ? change(current) : undefined))
  return [updateOwn, state] as const
}

/** Account of the signed-in reader. While signed out, sends no request and returns no account. */
export function useFindAccountByIdQuery() {
  const { user } = useIdentity()
  const { currentData, fulfilledTimeStamp, error, isLoading, refetch } = auth0Api.useFindAccountByIdQuery(
    user?.sub ?? skipToken,
  )
  return { data: currentData, loadedAt: fulfilledTimeStamp, error, isLoading, refetch }
}
