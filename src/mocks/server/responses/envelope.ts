/** How the content service wraps a list. Its `total` counts what it knows, not what it sends. */
export const envelope = <Item>(data: Item[], total: number) => ({
  data,
  message: 'Action completed successfully.',
  success: true,
  total,
})
