/** Whether the element is on a screen or tab that the reader can't see at the moment. */
export const isCovered = (element: Element) =>
  !element.checkVisibility({ visibilityProperty: true }) || element.closest('[inert]') !== null
