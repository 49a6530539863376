import { Asset } from 'expo-asset'
import type { CSSProperties } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { PlatformImageProps } from './types'

export type * from './types'

const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const
const fitted: Record<'cover' | 'contain', CSSProperties> = {
  cover: { ...fill, objectFit: 'cover' },
  contain: { ...fill, objectFit: 'contain' },
}

/** Uses a plain `img` element to keep long lists of images fast. */
export function PlatformImage({
  source,
  style,
  testID,
  accessibilityLabel,
  contentFit = 'cover',
  onLoad,
  onError,
}: PlatformImageProps) {
  return (
    <View testID={testID} style={[styles.box, style as ViewStyle]}>
      <img
        alt={accessibilityLabel ?? ''}
        src={typeof source === 'number' ? Asset.fromModule(source).uri : source?.uri}
        decoding="async"
        style={fitted[contentFit]}
        onLoad={({ currentTarget: { naturalWidth, naturalHeight } }) =>
          onLoad?.({ source: { width: naturalWidth, height: naturalHeight } })
        }
        onError={() => onError?.({ error: 'The picture did not load' })}
      />
    </View>
  )
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
