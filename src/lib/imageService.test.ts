/*
 * Checks that the file name and format read from an image path are enough to request the same
 * image again, both for fixed paths and for paths the generator has just built.
 */
import { extractFilenameAndRenderingType, generateImageServicePath } from './imageService'

const file = '0b7c2b1e-6c1f-4f0a-9a55-3f4f5c1d2e3f-bridge.jpg'

// The longer format has to be tried first: the legacy pattern also matches the first path, but
// would take "986" for the file name.
test.each([
  [`/resources/images/16x9/1280/986/center/90/${file}`, { filename: file, useNewRendering: true }],
  [`/resources/images/1x1/720/200/122x0/90/${file}`, { filename: file, useNewRendering: true }],
  [`/resources/images/1x1/200/${file}?v=2`, { filename: file, useNewRendering: false }],
  ['/resources/defaults/wxyz/large16x9.jpg', { filename: '', useNewRendering: false }],
  ['', { filename: '', useNewRendering: false }],
])('reads the file name and the format of the path "%s"', (path, expected) => {
  expect(extractFilenameAndRenderingType(path)).toEqual(expected)
})

test.each([true, false])(
  'reads the file name back from a generated path (new rendering: %s)',
  (useNewRendering) => {
    // Both patterns accept only digits as the width, so an unrounded 390.5 in the path would match
    // neither.
    const path = generateImageServicePath({
      filename: file,
      width: 390.5,
      dimensions: '36x25',
      useNewRendering,
    })
    expect(extractFilenameAndRenderingType(`/resources/images${path}`)).toEqual({
      filename: file,
      useNewRendering,
    })
  },
)
