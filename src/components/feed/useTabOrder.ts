/** Only needed in browsers, for the Tab key. On Android, the focus order depends on the positions on the screen. */
export const useTabOrder = (_listRef: unknown, _items: unknown) => {}
