/** Only browsers need this, for the Tab key. Android goes by the positions on the screen. */
export const useTabOrder = (_listRef: unknown, _items: unknown) => {}
