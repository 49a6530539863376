/*
 * Shows the small building blocks of the kit: text styles, separator dots, live labels, switches
 * and the detected device kind. Most are rendered with fixed props, while the switches share one
 * state and the device line follows a hook.
 */
import { useState } from 'react'
import { Text, View } from 'react-native'
import { Label } from '@/components/kit/Label'
import { TabSeparatorDot } from '@/components/kit/TabSeparatorDot'
import { ConnectedThemedSwitch, ThemedSwitch } from '@/components/kit/ThemedSwitch'
import { Typography } from '@/components/kit/Typography'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import type { Example } from '../Example'

function Switches() {
  // Drives three switches. The middle one shows the opposite value and inverts what it reports:
  // turning it on passes true, stores false and so turns the other two off.
  const [isOn, setIsOn] = useState(true)
  return (
    <View className="gap-4 px-4">
      <ConnectedThemedSwitch label="Weather Widget" testID="weather" value={isOn} onValueChange={setIsOn} />
      <ConnectedThemedSwitch
        label="The other way round"
        value={!isOn}
        onValueChange={(value) => setIsOn(!value)}
      />
      <View className="rounded-xl bg-grey-1200 p-2">
        <ThemedSwitch label="Without a theme" value={isOn} onValueChange={setIsOn} />
      </View>
    </View>
  )
}

function DeviceInfo() {
  // Prints one word for each flag, for example 'tablet, landscape' when both are true and 'phone,
  // portrait' when both are false.
  const { isTablet, isLandscape } = useDeviceInfo()
  return (
    <Text className="text-text">{`${isTablet ? 'tablet' : 'phone'}, ${isLandscape ? 'landscape' : 'portrait'}`}</Text>
  )
}

export const examples: Example[] = [
  {
    name: 'typography',
    // The last text passes no color, so it shows what its type gives by itself.
    render: () => (
      <View className="gap-1">
        <Typography type="h1" color="primary">
          First heading
        </Typography>
        <Typography type="h3" color="text">
          Third heading
        </Typography>
        <Typography type="p" color="text">
          The ferry sails again on Monday, after three weeks in dry dock and a new coat of paint for its hull.
        </Typography>
        <Typography type="small" color="aside">
          Conditions are for informational purposes only and may vary.
        </Typography>
        <Typography type="weatherHeader">Driving conditions</Typography>
      </View>
    ),
  },
  {
    name: 'dots',
    // Sets a dot with default props beside one with its own diameter and color. The last label
    // overrides only the background of the live state.
    render: () => (
      <View className="flex-row items-center gap-4 rounded-xl bg-grey-600 p-4">
        <TabSeparatorDot />
        <TabSeparatorDot diameter={8} color="#1D609E" />
        <Label isLive />
        <Label isLive={false} />
        <Label isLive theme={{ isLive: { backgroundColor: '#0F8000' } }} />
      </View>
    ),
  },
  { name: 'switches', render: () => <Switches /> },
  { name: 'device info', render: () => <DeviceInfo /> },
]
