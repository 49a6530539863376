/**
 * On Android, throttling would also drop the last event, and the list would stay empty at the end of a hard fling. So
 * the list receives all events.
 */
export const useFewerScrollEvents = (_listRef: unknown, _pause?: number | null): number | undefined =>
  undefined
