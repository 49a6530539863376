/*
 * Shows a clip's age above its title, which is cut off after three lines, and lets touches pass
 * through to what lies behind.
 */
import { Text, View } from 'react-native'
import type { VideoShort } from '@/data/socialApi'
import { formatTimeSince } from '@/lib/timeTexts'

export const VideoShortsInfo = ({ clip }: { clip: VideoShort }) => (
  <View pointerEvents="none" className="flex-1 gap-1">
    <Text className="text-xs font-bold text-white">
      {formatTimeSince(Date.parse(clip.created_time), true)}
    </Text>
    <Text numberOfLines={3} className="text-lg font-bold leading-[26px] text-white">
      {clip.title}
    </Text>
  </View>
)
