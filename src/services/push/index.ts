export * from './airship'
export * from './NotificationKeys'
export * from './NotificationService'
export * from './openedNotification'
