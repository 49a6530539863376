/*
 * Tests the form without its connector: names that arrive after typing has begun, and the
 * read-only form of readers who sign in through another company. A store supplies real texts and
 * themes, while the account and the save function are set by the tests.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import type { ComponentProps } from 'react'
import { Provider } from 'react-redux'
import type { UserAccount } from '@/data/profile'
import { selectEditProfileScreenStrings } from '@/data/strings'
import { selectEditProfileScreenTheme } from '@/data/theme'
import { createLightweightMockedStore } from '@tests/mockedStore'
import { EditProfileScreen } from './EditProfileScreen'

const store = createLightweightMockedStore()

const editUserProfile = jest.fn(async () => {})

/**
 * Without an `account` in `props`, the form renders as it does before the account has loaded.
 * `props` come last and can replace any default.
 */
function screenWith(props: Partial<ComponentProps<typeof EditProfileScreen>>) {
  const state = store.getState()
  return (
    <Provider store={store}>
      <EditProfileScreen
        isSSO={false}
        strings={selectEditProfileScreenStrings(state)}
        theme={selectEditProfileScreenTheme(state)}
        editUserProfile={editUserProfile}
        {...props}
      />
    </Provider>
  )
}

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label)
const saveButton = () => screen.getByRole('button', { name: 'Save Changes' })

it('fills in names that load late, keeps what the reader has typed, and saves only that', async () => {
  const { rerender } = render(screenWith({}))
  fireEvent.change(field('First Name'), { target: { value: 'Robyn' } })
  // Typing alone does not enable the button, because there is no stored account to compare with
  // yet.
  expect(saveButton()).toHaveProperty('disabled', true)

  // The account arrives after the typing: "Robyn" must survive, while the untouched last name is
  // filled in.
  rerender(screenWith({ account: { user_metadata: { first: 'Robin', last: 'Hale' } } as UserAccount }))
  expect([field('First Name').value, field('Last Name').value]).toEqual(['Robyn', 'Hale'])
  // The async `act` lets the state updates that follow the save promise finish inside the test.
  await act(async () => void fireEvent.click(saveButton()))
  expect(editUserProfile).toHaveBeenCalledWith({ first: 'Robyn' })
})

// Covers each branch of `getProviderName`: names that contain a known company, an unknown name
// shown unchanged, and the general wording.
it.each([
  ['google-oauth2', 'Google'],
  ['sign-in-with-apple', 'Apple'],
  ['partner', 'partner'],
  ['', 'your sign-in provider'],
])('shows which company manages the names for the connection %p: %s', (connection, provider) => {
  const account = {
    identities: [{ connection, isSocial: true }],
    user_metadata: {},
  } as unknown as UserAccount
  render(screenWith({ account, isSSO: true }))
  screen.getByText(`Your profile information has been retrieved from ${provider} and can't be edited`)
  expect(screen.queryByRole('button', { name: 'Save Changes' })).toBeNull()
})
