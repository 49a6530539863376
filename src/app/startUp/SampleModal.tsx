import { Text, View } from 'react-native'
import { Button } from '@/components/kit/buttons'

/** Shows developers how a dialog covers the app and closes. */
export const SampleModal = ({ dismissModal }: { dismissModal: () => void }) => (
  <View className="flex-1 items-center justify-center self-stretch bg-black/50">
    <View className="h-[300px] w-[200px] items-center justify-between rounded-2xl bg-background p-6">
      <Text accessibilityRole="header" className="text-lg text-text">
        Sample Modal
      </Text>
      <Button title="Dismiss Modal" linkButton onPress={dismissModal} />
    </View>
  </View>
)
