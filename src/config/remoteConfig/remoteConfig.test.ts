import { defaultRemoteConfig } from '.'

test('no key is defined in two files', () => {
  expect(Object.keys(defaultRemoteConfig)).toHaveLength(151)
})

test("the station's configuration combines the demo station with empty credentials", () => {
  expect(defaultRemoteConfig.propertyConfig).toMatchObject({
    id: 'KPAL',
    airshipProd: { appKey: '', appSecret: '' },
    spotImSpotIdQa: '',
  })
})

test('every weather condition has an icon, and all but one a background', () => {
  const { weatherConditionIconCodeToName, weatherConditionIconNameToUrl, weatherCodeBackgroundImageConfig } =
    defaultRemoteConfig
  const codes = Object.keys(weatherConditionIconCodeToName)
  expect(codes).toHaveLength(89)
  expect(
    codes.filter((code) => !weatherConditionIconNameToUrl[weatherConditionIconCodeToName[code]!]),
  ).toEqual([])
  expect(codes.filter((code) => !weatherCodeBackgroundImageConfig[code])).toEqual(['86'])
})
