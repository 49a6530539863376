/*
 * Reads the app's settings list from the flag service in separate pieces: the items, their URLs by
 * item id, and the feature flags that switch items on. The combined selector fetches these three
 * on each call and hands them to one memoized function, which joins them.
 */
import { lruMemoize } from '@reduxjs/toolkit'
import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import type { SettingsItem } from '../remoteConfig/settings'
import { completeItems } from './usableItems'

export const selectSettingsConfig = () => ld.get('settingsConfig')
export const selectSettingsConfigValues = () => ld.get('settingsConfigValues')
export const selectSettingsFeatureFlags = () => ld.get('settingsFeatureFlags')
export const selectSettingsVersionText = () => ld.get('settingsVersionText')

export type CombinedSettingsConfig = Record<string, SettingsItem & { value?: string }>

/**
 * `lruMemoize` keeps one result and compares the arguments by reference, so equal but newly
 * created objects cause a rebuild. An item whose `ffKey` is missing from `flags` is dropped like
 * one that is switched off. If two items share an id, the later one wins.
 */
const combineSettings = lruMemoize(
  (
    items: SettingsItem[],
    urls: Record<string, string | undefined>,
    flags: Record<string, boolean | undefined>,
  ): CombinedSettingsConfig =>
    Object.fromEntries(
      completeItems(items, defaultRemoteConfig.settingsConfig, ['id', 'title'])
        .filter(({ ffKey }) => flags[ffKey])
        .map((item) => [item.id, { ...item, value: urls[item.id] }]),
    ),
)

/** Enabled settings items by id, each with its URL. Returns the same object until the flag service changes a value. */
export const selectCombinedSettingsConfig = () =>
  combineSettings(selectSettingsConfig(), selectSettingsConfigValues(), selectSettingsFeatureFlags())
