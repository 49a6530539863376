/** Whether another screen or tab covers the element, or the element is outside the window. */
export const isCovered = (element: Element) =>
  !element.checkVisibility({ visibilityProperty: true }) || element.closest('[inert]') !== null
