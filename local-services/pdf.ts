/** Creates a one-page PDF document with a few lines of text. */
export function pdfOf(lines: readonly string[]): Buffer {
  // Parentheses enclose a PDF string, so they and backslashes need a backslash. `T*` moves down to
  // the next line.
  const words = lines.map((line) => `(${line.replace(/[()\\]/g, '\\$&')}) Tj T*`).join(' ')
  const drawing = `BT /F1 18 Tf 26 TL 60 720 Td ${words} ET`
  // The order sets the object numbers, starting at 1. References such as `4 0 R` depend on it.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ]

  let file = '%PDF-1.4\n'
  const places = objects.map((object, at) => {
    // Offset for the table at the end. Characters count as bytes here, because Latin-1 writes one
    // byte for each.
    const place = file.length
    file += `${at + 1} 0 obj\n${object}\nendobj\n`
    return `${String(place).padStart(10, '0')} 00000 n \n`
  })
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`
  return Buffer.from(
    `${file}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`,
    'latin1',
  )
}
