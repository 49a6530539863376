/** A name for the document that fits into any folder and leads out of none. */
export function pdfFileName(url: string): string {
  const [path = ''] = url.split(/[?#]/)
  const name = path.slice(path.lastIndexOf('/') + 1).replace(/\.pdf$/i, '')
  return `${name.replace(/[^\w-]+/g, '-') || 'document'}.pdf`
}
