/*
 * Shows a question, an image and three buttons in one centred column. Each button passes its press
 * to a handler from `useShortsFeedbackHandlers`, which reports the answer and stores it. The
 * component keeps no state of its own and does not hide itself after a press.
 */
import { Text, View } from 'react-native'
import { Button } from '@/components/kit/buttons'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { selectShortsTooltipIcons } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { useShortsFeedbackHandlers } from './useShortsFeedbackHandlers'

type AnswerProps = { title: string; testID: string; onPress(): void }

/**
 * Filled button for the two definite answers. Asking later gets a plain text button, which sets it
 * apart from them.
 */
const Answer = (props: AnswerProps) => (
  <Button
    {...props}
    className="min-h-[52px] w-[260px] items-center justify-center rounded-[10px] bg-button active:opacity-80"
    textClassName="text-center text-sm/4 font-semibold text-white dark:text-grey-1400"
  />
)

/** Page that asks the reader whether to continue using the shorts. */
export function ShortsFeedbackItem() {
  // The first two handlers take no argument and can be passed on directly. `onAskMeLater` takes
  // the name of the dismissal for analytics, so it is called through an arrow function: passed
  // directly, it could receive the press event as that name.
  const { onKeepUsingShorts, onSwitchBackToClassic, onAskMeLater } = useShortsFeedbackHandlers()
  return (
    <View className="flex-1 items-center justify-center bg-background px-4">
      <View className="h-[556px] max-h-full w-full max-w-[343px] items-center justify-between gap-2 py-4">
        <Text
          accessibilityRole="header"
          maxFontSizeMultiplier={1.3}
          className="text-center text-2xl font-bold text-text"
        >
          Would you like to continue using Shorts?
        </Text>
        {/* On a small page, first the gaps shrink, then the image. */}
        <View className="h-[204px] shrink">
          <CacheableSvgImage
            url={useAppSelector(selectShortsTooltipIcons).onboardingGraphic}
            style={{ width: 239, height: '100%' }}
          />
        </View>
        <Answer title="Keep Using Shorts" testID="shorts-feedback-keep-button" onPress={onKeepUsingShorts} />
        <Answer
          title="Switch Back to List View"
          testID="shorts-feedback-switch-button"
          onPress={onSwitchBackToClassic}
        />
        <Button
          title="Ask Me Later"
          testID="shorts-feedback-ask-me-later"
          className="active:opacity-80"
          textClassName="text-base font-bold text-cta"
          onPress={() => onAskMeLater()}
        />
      </View>
    </View>
  )
}
