/** Wraps a list like the content service does. `total` is the number of available items, not of returned ones. */
export const envelope = <Item>(data: Item[], total: number) => ({
  data,
  message: 'Action completed successfully.',
  success: true,
  total,
})
