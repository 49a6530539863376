/*
 * Turns a driving factor from the weather data into an icon, a label and a value text. A factor
 * type is first reduced to a bare lower-case key, so that different spellings find the same entry
 * in one map. Types without an entry still get a general icon and a label built from their own
 * text.
 */
import type { ComponentProps } from 'react'
import type { IonIcon, MaterialCommunityIcon } from '@/components/kit/icons'
import type { DrivingFactor } from '@/data/weather'
import { DRIVING_CONDITION_RISK_STYLES, normalizeDrivingConditionRiskLevel } from './drivingRisk'
import { getTextValue } from './getTextValue'

/**
 * `iconSet` decides which names `icon` may have, so a name from one icon set can't be paired with
 * the component of the other.
 */
type FactorIcon =
  | { iconSet: 'ionicons'; icon: ComponentProps<typeof IonIcon>['name'] }
  | { iconSet: 'materialCommunity'; icon: ComponentProps<typeof MaterialCommunityIcon>['name'] }

type FactorMeta = FactorIcon & { label: string }

/**
 * Shared by the keys `precipitation`, `precip` and `rain`, so a change here affects all three.
 */
const precipitation: FactorMeta = { icon: 'rainy-outline', iconSet: 'ionicons', label: 'Precipitation' }
const wind: FactorMeta = { icon: 'weather-windy', iconSet: 'materialCommunity', label: 'Wind Speed' }

/** Icons and labels of the known factor types. The keys are results of `normalizeFactorTypeKey`. */
export const FACTOR_TYPE_META = new Map<string, FactorMeta>([
  ['fog', { icon: 'cloudy-outline', iconSet: 'ionicons', label: 'Fog' }],
  ['ice', { icon: 'snow-outline', iconSet: 'ionicons', label: 'Ice' }],
  ['precipitation', precipitation],
  ['precip', precipitation],
  ['rain', precipitation],
  ['snow', { icon: 'snow-outline', iconSet: 'ionicons', label: 'Snow' }],
  ['visibility', { icon: 'eye-outline', iconSet: 'ionicons', label: 'Visibility' }],
  ['wetroads', { icon: 'water-outline', iconSet: 'ionicons', label: 'Wet Roads' }],
  ['wind', wind],
  ['windspeed', wind],
])

/** Converts "Wet Roads", "wet_roads" and "WetRoads" to "wetroads". */
export const normalizeFactorTypeKey = (type?: string): string | undefined =>
  getTextValue(type)
    ?.replace(/[^a-z0-9]/gi, '')
    .toLowerCase()

/** Formats "black_ice" and "blackIce" as "Black Ice". */
export const formatFactorType = (type?: string): string =>
  (getTextValue(type) ?? 'Factor')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/[_\s-]+/g, ' ')
    .trim()
    .replace(/(^| )./g, (start) => start.toUpperCase())

/**
 * "black_ice" has the key "blackice", which is not in the map, so it gets the alert icon and the
 * label "Black Ice".
 */
export const getFactorMeta = (type?: string): FactorMeta =>
  FACTOR_TYPE_META.get(normalizeFactorTypeKey(type) ?? '') ?? {
    icon: 'alert-circle-outline',
    iconSet: 'ionicons',
    label: formatFactorType(type),
  }

/**
 * A description of only spaces counts as missing, and the label of the severity replaces it.
 */
export const getFactorValue = ({ description, severity }: DrivingFactor): string =>
  getTextValue(description) ??
  DRIVING_CONDITION_RISK_STYLES[normalizeDrivingConditionRiskLevel(severity)].label
