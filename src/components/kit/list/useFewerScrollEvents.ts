/** A phone would hold back the last event too, and the list stay empty where a hard fling ends: it takes them all. */
export const useFewerScrollEvents = (_listRef: unknown, _pause?: number | null): number | undefined =>
  undefined
