/** Parameters of the request for ads inside a live stream. */
export const constructIMAParams = (propertyId: string, adUnitRoot: string, screenName: string) => ({
  iu: `${adUnitRoot}/${screenName}`,
  cust_params: new URLSearchParams({
    station: propertyId,
    page: screenName,
    vtype: 'Live-broadcast',
  }).toString(),
})
