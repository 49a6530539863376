import {
  createApi,
  fetchBaseQuery,
  skipToken,
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
} from '@reduxjs/toolkit/query/react'
import { selectSiteSlug } from '@/config'
import { useIdentity } from '@/platform/identity'
import { selectBaseUrl } from '../config'
import type { RootState } from '../rootReducer'
import {
  FIND_ACCOUNT_BY_ID_ENDPOINT,
  getAuth0BaseUrl,
  REQUEST_LIMIT_MS,
  signedInHeaders,
  UPDATE_USER_ACCOUNT_ENDPOINT,
} from './endpoints'
import { getReaderCredentials } from './readerCredentials'
import type { UserAccount, UserMetadata } from './types'

const unauthorized = (error: string) => ({
  error: { status: 401, data: { error, kind: 'UNAUTHORIZED' } },
})

/** For diagnostics: which service was asked, and why that one. */
type ProfileMeta = FetchBaseQueryMeta & { siteSlug: string; contentBaseUrl: string; baseUrl: string }

/** Adds who asks: the reader's id in the body, and the credentials that prove it. */
const customBaseQuery: BaseQueryFn<FetchArgs, unknown, FetchBaseQueryError, object, ProfileMeta> = async (
  request,
  api,
  options,
) => {
  const reader = await getReaderCredentials().catch(() => null)
  if (!reader) return unauthorized('Authentication required')
  if (!reader.userId) return unauthorized('Failed to extract user info from token')

  const siteSlug = selectSiteSlug() ?? ''
  const contentBaseUrl = selectBaseUrl(api.getState() as RootState)
  const baseUrl = getAuth0BaseUrl(siteSlug, contentBaseUrl)
  const headers = signedInHeaders(reader.accessToken, siteSlug)
  const body = { id: reader.userId, property: siteSlug, ...request.body }
  const send = fetchBaseQuery({ baseUrl, headers, timeout: REQUEST_LIMIT_MS })
  const answer = await send({ ...request, body }, api, options)
  return { ...answer, meta: answer.meta && { ...answer.meta, siteSlug, contentBaseUrl, baseUrl } }
}

/** The profile service: the account of the signed-in reader. */
export const auth0Api = createApi({
  reducerPath: 'auth0Api',
  tagTypes: ['User'],
  baseQuery: customBaseQuery,
  endpoints: (build) => ({
    /** The argument, the reader's id, only keeps one reader's account apart from the next one's. */
    findAccountById: build.query<UserAccount, string>({
      query: () => ({ url: FIND_ACCOUNT_BY_ID_ENDPOINT, method: 'POST' }),
      providesTags: ['User'],
    }),
    /** `metadata` replaces the stored record whole: lay the changes over the current one. */
    updateUserAccount: build.mutation<UserAccount, { metadata: UserMetadata }>({
      query: (body) => ({ url: UPDATE_USER_ACCOUNT_ENDPOINT, method: 'POST', body }),
      invalidatesTags: ['User'],
    }),
  }),
})

export const { useUpdateUserAccountMutation } = auth0Api

/** The signed-in reader's account; without one, no request and no account. */
export function useFindAccountByIdQuery() {
  const { user } = useIdentity()
  const { currentData, error, isLoading, refetch } = auth0Api.useFindAccountByIdQuery(user?.sub ?? skipToken)
  return { data: currentData, error, isLoading, refetch }
}
