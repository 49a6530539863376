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

/** Makes a request in the name of the signed-in reader; without one, none is made. */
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

/** The profile service: the account of the signed-in reader. */
export const auth0Api = createApi({
  reducerPath: 'auth0Api',
  tagTypes: ['User'],
  baseQuery: customBaseQuery,
  endpoints: (build) => ({
    /** The argument, the reader's id, only keeps one reader's account apart from the next one's. */
    findAccountById: build.query<UserAccount, string>({
      query: () => requestUserAccount,
      providesTags: ['User'],
    }),
    /** Lays a change over the reader's own data; others may change it at the same time. */
    updateUserAccount: build.mutation<UserAccount | null, ReaderChange>({
      query: (change) => (client, reader) => requestMetadataChange(client, reader, change),
      // After a failure too: the change may have been made, and only its answer lost.
      invalidatesTags: (changed) => (changed === null ? [] : ['User']),
      /** Whoever waits for the change has it at once, before the account is fetched again. */
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        const answer = await queryFulfilled.catch(() => undefined)
        if (!answer?.data) return
        const { user_id, user_metadata } = answer.data
        const showChange = (account: UserAccount) => ({ ...account, user_metadata })
        dispatch(auth0Api.util.updateQueryData('findAccountById', user_id, showChange))
      },
    }),
  }),
})

/** A change that has waited for an earlier one is none of the reader's who has signed in meanwhile. */
export function useUpdateUserAccountMutation() {
  const { user } = useIdentity()
  const [update, state] = auth0Api.useUpdateUserAccountMutation()
  const updateOwn = (change: MetadataChange) =>
    update((current, userId) => (userId === user?.sub ? change(current) : undefined))
  return [updateOwn, state] as const
}

/** The signed-in reader's account; without one, no request and no account. */
export function useFindAccountByIdQuery() {
  const { user } = useIdentity()
  const { currentData, error, isLoading, refetch } = auth0Api.useFindAccountByIdQuery(user?.sub ?? skipToken)
  return { data: currentData, error, isLoading, refetch }
}
