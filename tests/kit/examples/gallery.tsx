/*
 * Shows a story gallery with an ad among its pictures, followed by 900 points of empty space so
 * that the page can scroll past it.
 */
import { ScrollView, View } from 'react-native'
import { GalleryEmbed, type GalleryMediaItem } from '@/components/story/gallery'
import type { Example } from '../Example'

const picture = (nth: number, scene: string): GalleryMediaItem => ({
  filename: `https://assets.brakmont.example/resources/images/16x9/1280/986/center/90/${nth}-${scene}.jpg`,
  caption: `Picture ${nth}: the ${scene} as our photographer saw it this morning, before the fog had lifted.`,
})

const ad: GalleryMediaItem = {
  adUnit: '/1/gallery',
  targetingInfo: { pos: '1' },
  publisherBaseUrl: 'https://www.example.com',
  strings: { advertisement: 'ADVERTISEMENT' },
  textBottomMargin: false,
}

const scenes = ['harbor', 'mountains', 'city', 'ferry', 'classroom']
/**
 * `flatMap` lets one scene yield two entries. The result is harbor, mountains, ad, city, ferry,
 * classroom, and the pictures keep the numbers 0 to 4.
 */
const media = scenes.flatMap((scene, nth) => (nth === 2 ? [ad, picture(nth, scene)] : [picture(nth, scene)]))

export const examples: Example[] = [
  {
    name: 'gallery',
    render: () => (
      <ScrollView className="flex-1">
        <GalleryEmbed media={media} />
        <View style={{ height: 900 }} />
      </ScrollView>
    ),
  },
]
