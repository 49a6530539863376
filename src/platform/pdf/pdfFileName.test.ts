/*
 * Checks the names derived from links with a query, dots only, encoded slashes or no last path
 * segment.
 */
import { pdfFileName } from './pdfFileName'

test.each([
  ['https://www.example.com/documents/council-agenda.pdf?v=2', 'council-agenda.pdf'],
  ['https://www.example.com/documents/..', '-.pdf'],
  ['https://www.example.com/documents/a%2F..%2Fb', 'a-2F-2Fb.pdf'],
  ['https://www.example.com/documents/', 'document.pdf'],
])('%s is saved as %s', (url, name) => expect(pdfFileName(url)).toBe(name))
