import { useMemo, type ComponentProps } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { AdsVideo } from '@/data/ads'
import { standardPalette } from '@/theme/standardPalette'
import { getLiveImageUrl } from './attributes'
import { formatStart, useBroadcastState } from './broadcast'
import { EmbedCaption } from './EmbedCaption'
import { EmbedVideo } from './EmbedVideo'
import { getVideoSize } from './getVideoSize'

type LiveStreamEmbedProps = Omit<ComponentProps<typeof EmbedVideo>, 'title' | 'placement' | 'thumbUrl'> & {
  /** Value of the embed's `data-renditions` attribute: JSON with the URLs of the broadcast's image in all sizes. */
  renditions?: string
  apiImageHost: string
  captionText: string
  captionColor: string
  /** `startTime` and `endTime` are timestamps in milliseconds, or NaN when unknown. */
  startTime: number
  endTime: number
}

/** Shows a live broadcast in a player while it runs, and its image before and after. */
export function LiveStreamEmbed(props: LiveStreamEmbedProps) {
  const { renditions, apiImageHost, captionText, captionColor, startTime, endTime, ...video } = props
  const thumbUrl = useMemo(() => getLiveImageUrl(renditions, apiImageHost), [renditions, apiImageHost])
  const state = useBroadcastState(startTime, endTime)
  if (!video.videoUri || !state) return null
  return (
    <View style={{ width: video.width }} testID="LiveStreamEmbed">
      {state === 'live' ? (
        <EmbedVideo {...video} thumbUrl={thumbUrl} title={captionText} placement={AdsVideo.HERO} />
      ) : (
        <BrakmontImage uri={thumbUrl} style={getVideoSize(video.width)} />
      )}
      <EmbedCaption text={captionText} color={captionColor} />
      {state !== 'expired' && (
        <View style={styles.label}>
          <Text style={styles.labelText}>
            {state === 'live' ? 'LIVE NOW' : `LIVE @ ${formatStart(startTime)}`}
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 10,
    left: 10,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 30,
    backgroundColor: standardPalette.RED_500,
    pointerEvents: 'none',
  },
  labelText: { color: standardPalette.WHITE, fontWeight: '700' },
})
