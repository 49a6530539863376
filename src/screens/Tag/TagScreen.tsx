/*
 * Lays out a topic's title above its list of stories, with a notification invitation at the
 * bottom. The invitation reports its height, which reaches the list's surroundings as a bottom
 * inset.
 */
import { useMemo, useState, type ComponentProps } from 'react'
import { Text, View } from 'react-native'
import { generateFeedStyles } from '@/components/feed'
import { BottomInsetProvider } from '@/components/kit/BottomInsetProvider'
import { NotificationsOptInCard } from '@/components/notifications'
import { TopicListWrapper } from './TopicListWrapper'

/**
 * `testID` is left out because the screen sets it itself. The other list props are forwarded
 * untouched.
 */
type TagScreenProps = { title: string } & Omit<ComponentProps<typeof TopicListWrapper>, 'testID'>

/** Stories of one topic. */
export function TagScreen({ title, ...listProps }: TagScreenProps) {
  const styles = useMemo(() => generateFeedStyles(listProps.theme), [listProps.theme])
  // Stays 0, which means no inset, until the card reports a height.
  const [invitationHeight, setInvitationHeight] = useState(0)

  return (
    <View style={styles.FeedScreen}>
      <Text accessibilityRole="header" style={styles.topicTagTitleText}>
        {title}
      </Text>
      <View style={{ flex: 1, width: '100%' }}>
        <BottomInsetProvider height={invitationHeight}>
          <TopicListWrapper {...listProps} testID="TestID" />
        </BottomInsetProvider>
      </View>
      <NotificationsOptInCard onHeight={setInvitationHeight} />
    </View>
  )
}
