export * from './baseMockState'
export * from './mockedStores'
