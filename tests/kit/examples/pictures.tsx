/*
 * Shows raster and vector pictures from one image host, including addresses named as missing and a
 * picture without any address. Two examples carry state: one swaps the address of a mounted
 * picture, the other changes the width of a vector picture and prints load errors. The remaining
 * ones render with fixed props.
 */
import { useState } from 'react'
import { Text, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { Button } from '@/components/kit/buttons'
import { CacheableImage, CacheableSvgImage } from '@/components/kit/fileCache'
import type { Example } from '../Example'

const PICTURES = 'https://images.brakmont.example'
/**
 * Shared by the raster pictures, so they take up the same space whether or not an image arrives.
 */
const box = { width: 320, height: 180, borderRadius: 12 }

function ChangingPicture() {
  // The button changes only the name, so the same component instance receives a new address.
  // Further presses set 'bridge' again and change nothing.
  const [name, setName] = useState('harbor')
  return (
    <View className="items-start gap-2">
      <BrakmontImage uri={`${PICTURES}/${name}.png`} style={box} testID="changing" />
      <Button title="Next picture" linkButton onPress={() => setName('bridge')} />
    </View>
  )
}

function VectorPictures() {
  // Starts at 0, so the second picture has a height of 64 but no width until the button sets 64.
  // It uses the same address as the first picture with another color.
  const [width, setWidth] = useState(0)
  // Stays empty until the third picture reports an error, then reads as name, colon and message.
  const [error, setError] = useState('')
  return (
    <View className="gap-2">
      <View className="flex-row gap-4" testID="vectors">
        <CacheableSvgImage url={`${PICTURES}/play.svg`} style={{ width: 64, height: 64, color: '#016EBB' }} />
        <CacheableSvgImage url={`${PICTURES}/play.svg`} style={{ width, height: 64, color: '#DC0000' }} />
        <CacheableSvgImage
          url={`${PICTURES}/missing.svg`}
          style={{ width: 64, height: 64 }}
          onError={({ name, message }) => setError(`${name}: ${message}`)}
        />
      </View>
      <Button title="Give the second its width" linkButton onPress={() => setWidth(64)} />
      <Text className="text-text">{error}</Text>
    </View>
  )
}

export const examples: Example[] = [
  { name: 'network picture', render: () => <ChangingPicture /> },
  {
    name: 'missing picture',
    render: () => (
      <BrakmontImage
        uri={`${PICTURES}/missing.png`}
        style={box}
        testID="missing"
        accessibilityLabel="Ferry"
      />
    ),
  },
  {
    name: 'picture with text',
    render: () => (
      <BrakmontImage style={box} testID="covered">
        <Text className="absolute bottom-3 left-3 text-lg font-semibold text-white">
          No picture, but a title
        </Text>
      </BrakmontImage>
    ),
  },
  { name: 'vector pictures', render: () => <VectorPictures /> },
  {
    name: 'cached picture',
    render: () => <CacheableImage uri={`${PICTURES}/harbor.png`} style={box} backgroundColor="#71c4ff" />,
  },
]
