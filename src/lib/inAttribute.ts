/** A value as it stands between the quotation marks of an attribute in a page's text. */
export const inAttribute = (value: string) =>
  value.replace(/&/g, '&amp;').replace(/"/g, '&quot;').replace(/</g, '&lt;')
