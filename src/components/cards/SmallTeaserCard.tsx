import { View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { InfoBar } from './InfoBar'
import { generateSmallTeaserCardStyles } from './SmallTeaserCard.styles'
import { SmallTeaserCardLoading } from './SmallTeaserCardLoading'
import type { TeaserCardProps } from './TeaserCardProps'
import { NO_THEME } from './TeaserCardTheme'
import { TeaserCardWrapper } from './TeaserCardWrapper'
import { TeaserTitle } from './TeaserTitle'

/** A story with its headline beside a square picture. */
export const SmallTeaserCard = ({ isLoading, ...story }: TeaserCardProps) =>
  isLoading ? <SmallTeaserCardLoading theme={story.theme} /> : <SmallStory {...story} />

function SmallStory({
  title = '',
  imageUri,
  storyStatus,
  channel,
  timeSincePublish,
  isSponsored,
  sponsorName,
  hasVideo,
  hasGallery,
  isRead,
  strings,
  theme = NO_THEME,
  testID = 'teaser-card-wrapper',
  ...frameProps
}: TeaserCardProps) {
  const styles = generateSmallTeaserCardStyles(theme)
  return (
    <TeaserCardWrapper
      label={`${isSponsored ? 'sponsored ' : ''}story: ${title}`}
      delayPressIn={60}
      testID={testID}
      style={styles.card}
      {...frameProps}
    >
      <BrakmontImage uri={imageUri} style={styles.image} testID="smallCard-image" />
      <View style={styles.column}>
        <InfoBar
          storyStatus={storyStatus}
          channel={channel}
          timeSincePublish={timeSincePublish}
          isSponsored={isSponsored}
          overrideText={strings?.sponsored}
          sponsorName={sponsorName}
          theme={theme}
        />
        <TeaserTitle
          title={title}
          hasVideo={hasVideo}
          hasGallery={hasGallery}
          isRead={isRead}
          iconSize={12}
          color={styles.title.color}
          style={styles.title}
          testID="smallCard-title"
        />
      </View>
    </TeaserCardWrapper>
  )
}
