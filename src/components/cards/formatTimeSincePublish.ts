/** Converts an age of 30 days or more to months or years: "45d" becomes "1mo". */
export function formatTimeSincePublish(age: string): string {
  const days = Number(/(\d+)d/i.exec(age)?.[1] ?? 0)
  if (days >= 365) return `${Math.floor(days / 365)}yr`
  return days >= 30 ? `${Math.floor(days / 30)}mo` : age
}
