import {
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { Locators } from '@/theme/Locators'

type StoryButtonStyle = { container: ViewStyle; icon: TextStyle; text: TextStyle }

type ShareButtonProps = Omit<TouchableOpacityProps, 'style'> &
  ({ isStory: true; iconStyle: StoryButtonStyle } | { isStory?: false; iconStyle?: StyleProp<TextStyle> })

/**
 * `isStory` adds a label below the icon, for the controls of a story. The status bar of the video player only has the
 * icon.
 */
export function ShareButton({ isStory, iconStyle, ...touchable }: ShareButtonProps) {
  return (
    <TouchableOpacity accessibilityRole="button" {...touchable}>
      <View style={isStory && iconStyle.container} testID={Locators.ShareButton}>
        <IonIcon name="share-social-outline" style={isStory ? iconStyle.icon : iconStyle} />
        {isStory && (
          <Text style={iconStyle.text} maxFontSizeMultiplier={1.3}>
            Share
          </Text>
        )}
      </View>
    </TouchableOpacity>
  )
}
