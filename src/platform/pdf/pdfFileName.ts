/** Creates a file name that is valid in any folder and can't point outside of it. */
export function pdfFileName(url: string): string {
  const [path = ''] = url.split(/[?#]/)
  const name = path.slice(path.lastIndexOf('/') + 1).replace(/\.pdf$/i, '')
  return `${name.replace(/[^\w-]+/g, '-') || 'document'}.pdf`
}
