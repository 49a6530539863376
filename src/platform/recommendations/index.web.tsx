import { useEffect, useState } from 'react'
import { Image, Pressable, StyleSheet, Text, View } from 'react-native'
import {
  boolean,
  listOf,
  required,
  withDefault,
  recordOf,
  string,
  nonEmptyString,
  type Parsed,
} from '@/lib/parsers'
import { hosts } from '@stations/hosts'
import { openUrl } from '../openUrl'
import { simulator } from '../simulator.web'
import type { Placement, RecommendationClick, RecommendationUnitsProps, StartRecommendations } from './types'

export type * from './types'

const recommendation = recordOf({
  title: required(nonEmptyString),
  source: withDefault(string, ''),
  pictureUrl: withDefault(string, ''),
  url: required(nonEmptyString),
  isOrganic: withDefault(boolean, false),
})
const recommendations = listOf(recommendation)

type Item = Parsed<typeof recommendation>
type UnitProps = Placement & { pageUrl: string; darkMode: boolean; onPress(item: Item): void }

export const startRecommendations: StartRecommendations = async (publisher) =>
  simulator.record('recommendations', { started: publisher })

/** Shows a row of recommendations from the local services, with the layout of the recommendation service's own rows. */
function Unit({ placement, mode, pageUrl, darkMode, onPress }: UnitProps) {
  const [items, setItems] = useState<Item[]>([])

  useEffect(() => {
    const query = new URLSearchParams({ placement, mode, page: pageUrl })
    simulator.record('recommendations', { placement, mode, pageUrl })
    let isGone = false
    fetch(`${hosts.recommendations}/unit?${query}`)
      .then((response) => (response.ok ? response.json() : []))
      .then((found) => !isGone && setItems(recommendations(found) ?? []))
      .catch(() => {})
    return () => {
      isGone = true
    }
  }, [placement, mode, pageUrl])

  const color = darkMode ? '#FFFFFF' : '#222222'
  return (
    <View style={styles.unit}>
      {items.map((item) => (
        <Pressable key={item.url} accessibilityRole="link" style={styles.item} onPress={() => onPress(item)}>
          <Image source={{ uri: item.pictureUrl }} style={styles.picture} />
          <Text style={[styles.title, { color }]} numberOfLines={3}>
            {item.title}
          </Text>
          <Text style={[styles.source, { color }]}>{item.source}</Text>
        </Pressable>
      ))}
    </View>
  )
}

export function RecommendationUnits({ pageUrl, placements, darkMode, onClick }: RecommendationUnitsProps) {
  const press = ({ url, isOrganic }: Item, { mode, placement }: Placement, index: number) => {
    const click: RecommendationClick = {
      itemId: `${mode}-${index}`,
      clickUrl: url,
      placementName: placement,
      isOrganic,
    }
    if (!isOrganic) openUrl(url).catch(() => {})
    onClick(click)
  }
  return placements.map((placement, index) => (
    <Unit
      key={`${placement.mode}-${index}`}
      {...placement}
      pageUrl={pageUrl}
      darkMode={darkMode}
      onPress={(item) => press(item, placement, index)}
    />
  ))
}

const styles = StyleSheet.create({
  unit: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingVertical: 8 },
  item: { flexBasis: 140, flexGrow: 1, gap: 6 },
  picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 6 },
  title: { fontSize: 15, lineHeight: 19, fontWeight: '600' },
  source: { fontSize: 12, lineHeight: 16, opacity: 0.7 },
})
