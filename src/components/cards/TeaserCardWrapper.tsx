import type { ReactNode } from 'react'
import { TouchableOpacity, View, type TouchableOpacityProps } from 'react-native'

type TeaserCardWrapperProps = TouchableOpacityProps & {
  /** What a screen reader says of the whole card. */
  label: string
  children: ReactNode
}

/** The touchable frame of a story's card. */
export const TeaserCardWrapper = ({ label, ...frameProps }: TeaserCardWrapperProps) => (
  <View accessible role="article" accessibilityLabel={label}>
    <TouchableOpacity accessibilityRole="link" {...frameProps} />
  </View>
)
