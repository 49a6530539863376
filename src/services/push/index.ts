export * from './airship'
export * from './NotificationKeys'
export * from './NotificationService'
