/** A phone itself sends a list no more scroll events than it asks for. */
export const useFewerScrollEvents = (_listRef: unknown, _pause?: number | null) => {}
