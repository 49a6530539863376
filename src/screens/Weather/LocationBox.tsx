import { View } from 'react-native'
import { PressableOverlay } from '@/components/kit/PressableOverlay'
import { SearchField } from '@/components/kit/SearchField'
import { Locators } from '@/theme/Locators'

type LocationBoxProps = { placeholder: string; onPress: () => void }

/** Shows the name of the selected place. A press opens the search for another place. */
export const LocationBox = ({ placeholder, onPress }: LocationBoxProps) => (
  <View className="min-h-[42px] bg-background" testID={Locators.SearchField}>
    <PressableOverlay
      enabled
      accessibilityLabel={`Change location ${placeholder}`.trim()}
      testID="location-box"
      onPress={onPress}
    >
      <SearchField placeholder={placeholder} disabled />
    </PressableOverlay>
  </View>
)
