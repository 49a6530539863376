/** The form of a served value, with lists and null apart from records. */
export const kindOf = (value: unknown) =>
  Array.isArray(value) ? 'list' : value === null ? 'nothing' : typeof value
