/*
 * Exercises the video player and the video cards against the test hosts: several players at once,
 * ads, a queue, a start on demand, and a player whose screen gets covered by another. Components
 * talk to the players through props and through store flags for alerts, full screen and required
 * autostart. The examples reuse a few base videos and override single props, so a prop placed
 * after a spread wins.
 */
import { NavigationContainer, useNavigation, type NavigationProp } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useState } from 'react'
import { ScrollView, Text, View } from 'react-native'
import { VideoCard } from '@/components/cards'
import { Button } from '@/components/kit/buttons'
import { VideoPlayer, VideoPlayerThumbnail, type VideoPlayerProps } from '@/components/video'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { setIsExpandedAlerts } from '@/data/alerts'
import { selectWatchScreenTheme } from '@/data/theme'
import { selectFullscreenState, selectIsRequiredAutostart, setIsRequiredAutostart } from '@/data/video'
import { hosts } from '@stations/hosts'
import type { Example } from '../Example'

const videoUrl = (name: string) => `${hosts.assets}/films/${name}`
const poster = (scene: string) => `${hosts.imageRenderer}/640/${scene}.jpg`

/**
 * The id is separate from the address, so one film can stand for several videos; the docks player
 * below does this.
 */
const harbor: VideoPlayerProps = {
  videoUri: videoUrl('subtitled-harbor-36.m3u8'),
  videoTitle: 'Fishing fleet returns',
  videoUuid: 'harbor',
  thumbUrl: poster('harbor'),
  screenName: 'Story',
}
const city: VideoPlayerProps = {
  videoUri: videoUrl('city.mp4'),
  videoTitle: 'Downtown at dusk',
  videoUuid: 'city',
  thumbUrl: poster('city'),
  screenName: 'Story',
}
/**
 * Copies the city video and replaces the address and title, so the id and the poster remain those
 * of the city.
 */
const live: VideoPlayerProps = { ...city, videoUri: videoUrl('live.m3u8'), videoTitle: 'Live Broadcast' }
const adTagUrl = `${hosts.adServer}/gampad/ads?iu=/kit`

function TwoVideos() {
  const dispatch = useAppDispatch()
  // Read from the store and not from a player, so the text tells whether the players report full
  // screen there.
  const isFullscreen = useAppSelector(selectFullscreenState)
  return (
    <View className="gap-4">
      <VideoPlayer {...harbor} testID="harbor" />
      <VideoPlayer {...city} testID="city" />
      <VideoPlayer {...harbor} videoUuid="docks" testID="docks" />
      <Button linkButton title="Open alerts" onPress={() => dispatch(setIsExpandedAlerts(true))} />
      <Button linkButton title="Close alerts" onPress={() => dispatch(setIsExpandedAlerts(false))} />
      <Text className="text-text">{isFullscreen ? 'full screen' : 'in place'}</Text>
    </View>
  )
}

/** Plays several videos in the same player, one after another, as the queue in Watch does. */
function Queue() {
  const videos = [harbor, city, live]
  // Selects the current video: 0 is the harbor, one press gives the city and a second gives the
  // live stream. The player has no key, so it stays mounted and receives new props. The screen
  // name after the spread turns 'Story' into 'Watch'.
  const [at, setAt] = useState(0)
  return (
    <View className="gap-4">
      <VideoPlayer {...videos[at]!} screenName="Watch" autostart testID="queue" />
      <Button linkButton title="Next" onPress={() => setAt(at + 1)} />
    </View>
  )
}

/** Starts the video each time the reader picks it. */
function PickedVideo() {
  // A pick sets the store flag that the player reads as mustStart. Setting true while it is
  // already true changes nothing, so a repeated pick takes effect only after the flag has been
  // reset.
  const dispatch = useAppDispatch()
  return (
    <View className="gap-4">
      <VideoPlayer {...harbor} mustStart={useAppSelector(selectIsRequiredAutostart)} testID="picked" />
      <Button linkButton title="Pick" onPress={() => dispatch(setIsRequiredAutostart(true))} />
    </View>
  )
}

/**
 * Neither route takes parameters; the type lets the compiler check the route names passed to
 * navigate.
 */
type Routes = { Story: undefined; Next: undefined }
const Stack = createNativeStackNavigator<Routes>()

function Story() {
  // Navigating puts the next screen on top of this one. The stack keeps this screen mounted, so
  // its player still exists while covered, and going back returns to the same instance.
  const { navigate } = useNavigation<NavigationProp<Routes>>()
  return (
    <View>
      <VideoPlayer {...harbor} allowUseNavigation testID="harbor" />
      <Button linkButton title="Next story" onPress={() => navigate('Next')} />
    </View>
  )
}

function Next() {
  const { goBack } = useNavigation()
  return <Button linkButton title="Back to the first" onPress={goBack} />
}

const Stories = () => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Story" component={Story} />
      <Stack.Screen name="Next" component={Next} />
    </Stack.Navigator>
  </NavigationContainer>
)

function Cards() {
  const { defaultSection } = useAppSelector(selectWatchScreenTheme)
  // Common props for the cards. Later props replace them: the second card, for example, shows the
  // city poster with a width query instead of the harbor.
  const card = {
    theme: defaultSection.teaserCards,
    strings: { nowPlaying: 'NOW PLAYING', upNext: 'UP NEXT' },
    imageUri: poster('harbor'),
    title: 'Fishing fleet returns to Port Alden with the largest catch in a decade',
    duration: '2:05',
  }
  return (
    <ScrollView>
      <VideoCard {...card} nowPlaying upNext timeSincePublish="12m" />
      <VideoCard {...card} upNext timeSincePublish="40s" imageUri={`${poster('city')}?width=300`} />
      <VideoCard {...card} isLiveSection imageUri={`${hosts.content}/live-thumbnails/kpal.jpg`} />
      <VideoCard {...card} imageUri="" duration="" timeSincePublish="3h" />
      <VideoPlayerThumbnail thumbnailImageUrl={poster('city')} onPress={() => {}} style={{ height: 220 }} />
    </ScrollView>
  )
}

export const examples: Example[] = [
  { name: 'videos', render: () => <TwoVideos /> },
  { name: 'video with an ad', render: () => <VideoPlayer {...city} adTagUrl={adTagUrl} testID="city" /> },
  {
    name: 'live video with an ad',
    // Uses the same ad address as the recorded video above, so the two examples differ in the
    // stream and its title, not in the ad.
    render: () => <VideoPlayer {...live} adTagUrl={adTagUrl} testID="live" />,
  },
  { name: 'video queue', render: () => <Queue /> },
  { name: 'picked video', render: () => <PickedVideo /> },
  { name: 'video of a story', render: () => <Stories /> },
  { name: 'video cards', render: () => <Cards /> },
]
