import { useIsFocused } from '@react-navigation/native'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useInView } from '@/components/kit/inView'
import { useTimedHint } from '@/components/kit/prompts'
import { useAppSelector } from '@/data/hooks'
import { selectAudioPopUpStrings } from '@/data/strings'
import { selectStoryScreenThemeConfig } from '@/data/theme'
import { PopUp } from './PopUp'

const SHOWN_MS = 5000
/** Height of the row that contains the Listen button, without the space below the row. */
const ROW_HEIGHT = 60

type ListenTipProps = {
  /** Horizontal centre of the Listen button, measured from the left of its row. */
  pointsAt: number
  onPress: () => void
  onEnd: () => void
}

/** Speech bubble that explains the Listen button. Only appears while the button is visible. */
export function ListenTip({ pointsAt, onPress, onEnd }: ListenTipProps) {
  const row = useRef<View>(null)
  const { bottom: coveredEnd } = useSafeAreaInsets()
  const isInView = useInView(row, -(ROW_HEIGHT + coveredEnd))
  const isFocused = useIsFocused()
  const { popUp } = useAppSelector(selectStoryScreenThemeConfig)
  const { onboardingTip } = useAppSelector(selectAudioPopUpStrings)
  const { isShown, dismiss } = useTimedHint({
    hint: 'listen',
    isDue: isFocused && isInView,
    shownMs: SHOWN_MS,
    onEnd,
  })

  return (
    <View ref={row} collapsable={false} style={styles.row}>
      {isShown && (
        <PopUp
          text={onboardingTip}
          pointsAt={pointsAt}
          colors={{ background: popUp.container.color, text: popUp.text.color }}
          onPress={onPress}
          onDismiss={dismiss}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ row: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } })
