export * from './widgetAnalytics'
