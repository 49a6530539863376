/** For the Tab key of a browser: a phone goes by the places on the screen. */
export const useTabOrder = (_listRef: unknown, _items: unknown) => {}
