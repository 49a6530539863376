/*
 * Checks the combined default configuration: each key comes from one file, and the weather tables
 * fit together.
 */
import { readdirSync } from 'node:fs'
import { defaultRemoteConfig } from '.'

test('no key is defined in two files', () => {
  const files = readdirSync(__dirname).filter((file) => !/^index|\.test\./.test(file))
  const exported = files.flatMap((file) => Object.values(jest.requireActual<object>(`./${file}`)))
  // Keys of unrelated exports, such as array indexes, drop out here. A key in two files stays
  // twice, so the sorted lists differ.
  const keys = exported.flatMap((group) => Object.keys(group)).filter((key) => key in defaultRemoteConfig)
  expect(keys.sort()).toEqual(Object.keys(defaultRemoteConfig).sort())
})

test("the station's configuration combines the demo station with empty credentials", () => {
  // `toMatchObject` compares only the listed fields, so other station fields can change freely.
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
  // Follows each code to its name and then its URL. Comparing with an empty list makes a failure
  // show the codes concerned.
  expect(
    codes.filter((code) => !weatherConditionIconNameToUrl[weatherConditionIconCodeToName[code]!]),
  ).toEqual([])
  expect(codes.filter((code) => !weatherCodeBackgroundImageConfig[code])).toEqual(['86'])
})
