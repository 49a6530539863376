/*
 * Renders a story body with the surroundings it needs: a native stack navigator, the store, and a
 * scroll view that reports which parts are in view. The story id comes from the page address; an
 * effect makes that story active and fetches it, and the body renders again as the store fills.
 * Opening the conversation only reveals a line of text.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useCallback, useEffect, useState } from 'react'
import { ScrollView, Text, View } from 'react-native'
import type { IabTags } from '@/components/ads'
import { InViewContext, useInViewArea } from '@/components/kit/inView'
import { StoryBody } from '@/components/story/body'
import {
  selectApiImageHost,
  selectCommentsCtaIconUrl,
  selectSmartQuoteLeftUrl,
  selectStoryAdInterval,
  selectStoryAdOffset,
} from '@/config'
import { selectMedia2Url } from '@/data/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { fetchStory, selectIsLoading, selectStory, setActiveStory } from '@/data/story'
import { selectAdStrings } from '@/data/strings'
import { selectStoryScreenThemeConfig } from '@/data/theme'
import type { Example } from '../Example'

/**
 * Lives outside the component, like the targeting below, so the body receives the same object on
 * each render.
 */
const style = { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 10 }
const targeting = { page: 'story', slug: 'ferries' }

/** Shows the body of the story with the id in `?story=`, in the same way as the story screen. */
function Body() {
  // The fallback covers an address without the parameter. A parameter that is present but empty
  // gives an empty id, because ?? replaces only null and undefined.
  const id =
    new URLSearchParams(window.location.search).get('story') ?? 'twenty-four-hours-on-the-port-alden-ferries'
  const dispatch = useAppDispatch()
  // May be undefined before the fetch has filled the store, hence the optional access to its
  // fields below.
  const story = useAppSelector((state) => selectStory(state, id))
  // The area ref marks the viewport, observe goes to the descendants through context, and check
  // runs on scrolling. It also runs when the content size changes, since a growing story can move
  // items in or out of view without any scroll.
  const { area, observe, check } = useInViewArea()
  const [isConversationOpen, setIsConversationOpen] = useState(false)
  // Runs again when the id changes. The active story is set before the fetch starts, and void
  // marks the fetch result as deliberately not awaited.
  useEffect(() => {
    dispatch(setActiveStory(id))
    void dispatch(fetchStory(id, '/news/local'))
  }, [dispatch, id])

  return (
    <View ref={area} style={{ flex: 1 }}>
      <InViewContext value={observe}>
        <ScrollView testID="story" onScroll={check} scrollEventThrottle={16} onContentSizeChange={check}>
          <StoryBody
            storyUuid={id}
            html={story?.html}
            dateLine={story?.dateLine}
            loading={useAppSelector((state) => selectIsLoading(state, id))}
            adOffset={selectStoryAdOffset()}
            adInterval={selectStoryAdInterval()}
            allowAdUnitAtEnd
            ffEnableUserComment
            adUnit="/1/News"
            adTargetingInfo={targeting}
            advertisementStrings={useAppSelector(selectAdStrings)}
            iabTags={story?.iabTags as IabTags}
            smartQuoteLeftUrl={selectSmartQuoteLeftUrl()}
            commentsCtaIcon={selectCommentsCtaIconUrl()}
            commentingActive
            openConversationView={useCallback(() => setIsConversationOpen(true), [])}
            station="KPAL"
            apiImageHost={selectApiImageHost()}
            media2Url={useAppSelector(selectMedia2Url)}
            generateVideoAdTagUrl={noAd}
            style={style}
            theme={useAppSelector(selectStoryScreenThemeConfig).body}
          />
          {isConversationOpen && <Text className="p-4 text-text">The conversation is open</Text>}
        </ScrollView>
      </InViewContext>
    </View>
  )
}

/**
 * Declared below Body, yet ready in time: Body reads it while rendering, after the module has
 * finished loading.
 */
const noAd = () => ''

/**
 * Created once for the module; a navigator created during a render would be a new component type
 * and would remount its screens.
 */
const Stack = createNativeStackNavigator()

/** Videos need a navigator, because they check whether their screen is visible. */
const StoryScreen = () => (
  <NavigationContainer documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false, contentStyle: { backgroundColor: 'transparent' } }}>
      <Stack.Screen name="Story" component={Body} />
    </Stack.Navigator>
  </NavigationContainer>
)

export const examples: Example[] = [{ name: 'story body', render: () => <StoryScreen /> }]
