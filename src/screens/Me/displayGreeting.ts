/**
 * Goes by the device's clock: 11:59 is morning, 12:00 afternoon, 18:00 evening.
 */
export function displayGreeting(): string {
  const hour = new Date().getHours()
  if (hour < 12) return 'Good Morning'
  return hour < 18 ? 'Good Afternoon' : 'Good Evening'
}
