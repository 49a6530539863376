/** Analytics events contain all values as strings, even numbers. */
export const convertFieldsToStrings = (fields: Record<string, string | number>): Record<string, string> =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, String(value)]))
