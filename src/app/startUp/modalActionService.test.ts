/*
 * Checks what each button of a blocking dialog does: whether it opens the page, stores that the
 * notice was seen, and lets start-up continue. `openUrl` is mocked, while the storage is real, so
 * the tests read the stored value back.
 */
import { ActionType } from '@/config'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { openUrl } from '@/platform/openUrl'
import { modalActionService } from './modalActionService'

jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn(async () => {}) }))

const URL = 'https://www.brakmont.example/privacy'
const press = (type: ActionType, handler: (() => void) | null = null, url = URL) =>
  modalActionService(handler)({ type, url, text: '', style: 'button' })

// Both the stored mark and the call count would otherwise carry over and distort the next row.
beforeEach(() => {
  localStorage.clear()
  jest.mocked(openUrl).mockClear()
})

it.each([
  { type: ActionType.UPGRADE, opens: true, isSeen: false, goesOn: false },
  { type: ActionType.DEPRECATE, opens: true, isSeen: false, goesOn: false },
  { type: ActionType.CCPA_MANAGE, opens: true, isSeen: true, goesOn: true },
  { type: ActionType.CCPA_DISMISS, opens: false, isSeen: true, goesOn: true },
  { type: ActionType.IDFA, opens: false, isSeen: false, goesOn: true },
  { type: ActionType.SKIP, opens: false, isSeen: false, goesOn: true },
])(
  '$type: opens the page: $opens, marks the notice as seen: $isSeen, continues start-up: $goesOn',
  async ({ type, opens, isSeen, goesOn }) => {
    const handler = jest.fn()
    await press(type, handler)
    expect(openUrl).toHaveBeenCalledTimes(opens ? 1 : 0)
    // The mark is stored as the string 'true', the value that `shouldShowCcpaModal` compares with.
    // After the clearing above, null means that nothing was written.
    expect(await LocalStorageWrapper.get('@ccpa/HAS_SEEN_MODAL')).toBe(isSeen ? 'true' : null)
    expect(handler).toHaveBeenCalledTimes(goesOn ? 1 : 0)
  },
)

it('continues when the page fails to open, and without a page or a handler', async () => {
  jest.mocked(openUrl).mockRejectedValueOnce(new Error('No browser'))
  const handler = jest.fn()
  await press(ActionType.CCPA_MANAGE, handler)
  expect(handler).toHaveBeenCalled()
  await press(ActionType.UPGRADE, null, '')
  // The count is still one, from the failed attempt: an empty URL never reaches `openUrl`.
  expect(openUrl).toHaveBeenCalledTimes(1)
})
