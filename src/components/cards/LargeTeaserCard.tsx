import { LinearGradient } from 'expo-linear-gradient'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { InfoBar } from './InfoBar'
import { generateLargeTeaserCardStyles } from './LargeTeaserCard.styles'
import { LargeTeaserCardLoading } from './LargeTeaserCardLoading'
import type { TeaserCardProps } from './TeaserCardProps'
import { NO_THEME } from './TeaserCardTheme'
import { TeaserCardWrapper } from './TeaserCardWrapper'
import { TeaserTitle } from './TeaserTitle'

/** A story whose headline lies over its picture. */
export const LargeTeaserCard = ({ isLoading, ...story }: TeaserCardProps) =>
  isLoading ? <LargeTeaserCardLoading theme={story.theme} /> : <LargeStory {...story} />

function LargeStory({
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
  testID = 'large-teaser-container',
  ...frameProps
}: TeaserCardProps) {
  const styles = generateLargeTeaserCardStyles(theme)
  return (
    <TeaserCardWrapper
      label={`${isSponsored ? 'sponsored ' : ''}story: ${title}`}
      delayPressIn={50}
      testID={testID}
      {...frameProps}
    >
      <BrakmontImage uri={imageUri} style={styles.image} testID="large-image-background">
        <LinearGradient colors={styles.gradientColors} style={styles.gradient}>
          <InfoBar
            storyStatus={storyStatus}
            channel={channel}
            timeSincePublish={timeSincePublish}
            isSponsored={isSponsored}
            overrideText={strings?.sponsored}
            sponsorName={sponsorName}
            theme={theme}
            style={styles.infoBar}
          />
          <TeaserTitle
            title={title}
            hasVideo={hasVideo}
            hasGallery={hasGallery}
            isRead={isRead}
            iconSize={16}
            color={styles.title.color}
            style={styles.title}
            testID="large-teaser-title"
          />
        </LinearGradient>
      </BrakmontImage>
    </TeaserCardWrapper>
  )
}
