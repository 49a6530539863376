/*
 * Checks how reading bookmarks copes with database errors. The mocked database passes its file
 * name to `mockExecute` and `mockRead`, so that a test can make one file fail and see which file
 * was used last. The steps of the first test build on each other, because the number of the
 * current file stays stored.
 */
import type { Database } from '@/platform/database'
import { stored } from '../stored'
import { getAllBookmarks } from '.'

const mockExecute = jest.fn<Promise<void>, [file: string]>()
const mockRead = jest.fn<Promise<object[]>, [file: string, statement: string]>()
jest.mock('@/platform/database', () => ({
  openDatabase: async (file: string): Promise<Partial<Database>> => ({
    execAsync: () => mockExecute(file),
    getAllAsync: <Row>(statement: string) => mockRead(file, statement) as Promise<Row[]>,
  }),
}))

it('replaces a damaged file by the next one, and keeps using it', async () => {
  mockExecute.mockImplementation(async (file) => {
    if (file === 'mobile') throw new Error('file is not a database')
  })
  mockRead.mockResolvedValue([])
  expect(await getAllBookmarks()).toEqual([])

  mockRead.mockImplementation(async (file) => {
    if (file === 'mobile-1') throw new Error('database disk image is malformed')
    return []
  })
  // Both calls fail on `mobile-1` and ask for at least file 2, so they meet in `mobile-2` instead
  // of moving on to `mobile-3`.
  expect(await Promise.all([getAllBookmarks(), getAllBookmarks()])).toEqual([[], []])
  expect(await getAllBookmarks()).toEqual([])
  expect(mockRead.mock.lastCall).toContain('mobile-2')

  // A full disk doesn't count as damage, so the error reaches the caller and the file stays the
  // same.
  mockRead.mockRejectedValue(new Error('database or disk is full'))
  await expect(getAllBookmarks()).rejects.toThrow('full')
  expect(mockRead.mock.lastCall).toContain('mobile-2')
})

it('reads the saved stories even if the disk is full', async () => {
  await stored.BOOKMARKS_FILE.set(3)
  mockExecute.mockRejectedValue(new Error('database or disk is full'))
  // The version matches, so opening skips the creation of the table, which would fail here.
  mockRead.mockImplementation(async (_, statement) =>
    statement === 'PRAGMA user_version' ? [{ user_version: 1 }] : [{ storyId: '1' }],
  )
  expect(await getAllBookmarks()).toEqual([{ storyId: '1' }])
})
