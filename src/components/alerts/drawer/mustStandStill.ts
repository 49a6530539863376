/** On a phone, nothing that moves by itself has to wait: scrolling and animations have a thread of their own. */
export const isPageScrolling = () => false
