/** Whether another screen or tab lies over the element, or it lies beside the window. */
export const isCovered = (element: Element) =>
  !element.checkVisibility({ visibilityProperty: true }) || element.closest('[inert]') !== null
