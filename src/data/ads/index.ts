export * from './adUnits'
export * from './injectAds'
export * from './targetingInfo'
export * from './useImageAdsTargetingInfo'
