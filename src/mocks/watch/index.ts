export * from './getMockWatchData'
export * from './MOCK_WATCH_RESPONSE'
export * from './programGuide'
