/*
 * Takes a story's data, builds its info line and title, and passes them as one node to
 * `renderLayout`, which decides where they go relative to the image. The result is wrapped in a
 * touchable. Both card sizes differ only in the styles, icon size, test IDs and layout that they
 * pass in.
 */
import type { ReactNode } from 'react'
import { TouchableOpacity, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { InfoBar } from './InfoBar'
import type { TeaserCardProps } from './TeaserCardProps'
import { TeaserTitle } from './TeaserTitle'

type TeaserCardWrapperProps = Omit<TeaserCardProps, 'imageUri' | 'isLoading'> & {
  /**
   * Fits the sheets of both style generators. `card` is optional because the large card has no
   * such style.
   */
  styles: {
    card?: StyleProp<ViewStyle>
    infoBar?: StyleProp<TextStyle>
    /**
     * The colour is required because it is also passed to `TeaserTitle` as a separate prop.
     */
    title: TextStyle & { color: string }
  }
  iconSize: number
  titleTestID: string
  /** Returns the story's image, with the given texts on it or beside it. */
  renderLayout: (texts: ReactNode) => ReactNode
}

/** Common part of the large and the small card: the touchable frame and the story's texts. */
export function TeaserCardWrapper({
  title = '',
  storyStatus,
  channel,
  timeSincePublish,
  isSponsored,
  sponsorName,
  hasVideo,
  hasGallery,
  strings,
  theme,
  styles,
  iconSize,
  titleTestID,
  renderLayout,
  ...frameProps
}: TeaserCardWrapperProps) {
  // The label is "sponsored story: Rain" for a sponsored story titled "Rain", and "story: Rain"
  // otherwise. The remaining props, such as `onPress` and `testID`, go to the touchable. They can
  // replace its role, but not its style, which is set after them.
  return (
    <View accessible role="article" accessibilityLabel={`${isSponsored ? 'sponsored ' : ''}story: ${title}`}>
      <TouchableOpacity accessibilityRole="link" {...frameProps} style={styles.card}>
        {renderLayout(
          <>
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
              iconSize={iconSize}
              color={styles.title.color}
              style={styles.title}
              testID={titleTestID}
            />
          </>,
        )}
      </TouchableOpacity>
    </View>
  )
}
