/*
 * Lays out the read-aloud drawer's content for its current size. It runs the narration hook itself
 * and passes the result to the playback controls, so that the heading and the controls show the
 * same phase. The small drawer has just the controls, the medium one adds the picture and
 * headline, and the large one adds story details and a lower row of buttons.
 */
import { useMemo } from 'react'
import { Text, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { formatSectionTitle } from '@/lib/formatSectionTitle'
import type { DrawerSize } from './drawerSizes'
import { PlaybackControls, type ControlIcons } from './PlaybackControls'
import { PlayerControlButton } from './PlayerControlButton'
import { generateReadAloudStyles, type ReadAloudTheme } from './ReadAloudPlayer.styles'
import { renderDate } from './renderDate'
import { ScrollingTitle } from './ScrollingTitle'
import { useNarration, type NarrationSource } from './useNarration'

/**
 * Chosen by phase alone, so "Now Playing" also stays while a loaded narration is paused.
 */
const HEADINGS = { loading: 'Loading', ready: 'Now Playing', failed: 'Not available' }

type ReadAloudPlayerProps = {
  /**
   * Input for `useNarration`. The component renames it to `source`, because `narration` is the
   * name of the hook's result there.
   */
  narration: NarrationSource
  title: string
  publishedDateTime: string
  updatedDateTime: string
  stationTimezone?: string
  imageUrl: string
  /** Key of the section from which the story was opened. */
  section: string
  icons: ControlIcons
  closeIcon: string
  theme: ReadAloudTheme
  /**
   * Only selects what is rendered. The drawer around this component controls the actual height.
   */
  drawerSize: DrawerSize
  onClose(): void
}

/** Content of the drawer while a story is read aloud. A higher drawer shows more of it. */
export function ReadAloudPlayer({
  narration: source,
  title,
  publishedDateTime,
  updatedDateTime,
  stationTimezone,
  imageUrl,
  section,
  icons,
  closeIcon,
  theme,
  drawerSize,
  onClose,
}: ReadAloudPlayerProps) {
  const { isTablet } = useDeviceInfo()
  // Memoised because the drawer's content renders again whenever the narration's state changes,
  // while theme and device type rarely do.
  const styles = useMemo(() => generateReadAloudStyles(theme, isTablet), [theme, isTablet])
  // Called here rather than in a part that depends on the size, so that resizing the drawer
  // doesn't restart the hook.
  const narration = useNarration(source)
  // Also moves Cast and Close from beside the playback buttons to the lower row, so each size
  // shows exactly one of each.
  const isLarge = drawerSize === 'large'
  // Compares the two strings as they are. The result only adds " | Updated" after the section
  // title, and the date below it is the published one in both cases.
  const isUpdated = publishedDateTime !== updatedDateTime

  // `PlaybackControls` keeps its place among the children at every size, because a hidden header
  // still leaves `false` in its position. React therefore keeps the same instance, and the player
  // view inside it stays mounted while the reader resizes the drawer.
  return (
    <View style={styles.player}>
      {drawerSize !== 'small' && (
        <View style={styles.header}>
          <BrakmontImage uri={imageUrl} style={styles.picture} />
          <View style={styles.headline}>
            <Text style={styles.nowPlaying}>{HEADINGS[narration.phase]}</Text>
            <ScrollingTitle title={title} style={styles.title} />
          </View>
        </View>
      )}
      <PlaybackControls
        narration={narration}
        icons={icons}
        closeIcon={closeIcon}
        hasSideButtons={!isLarge}
        onClose={onClose}
        theme={theme.audioPlayer}
        styles={styles}
      />
      {isLarge && (
        <>
          <View style={styles.story}>
            <Text style={styles.storyTitle} numberOfLines={1}>
              {title}
            </Text>
            <Text style={styles.information}>
              {`${formatSectionTitle(section)}${isUpdated ? ' | Updated' : ''}`}
            </Text>
            {renderDate(publishedDateTime, stationTimezone, styles.information)}
          </View>
          <View style={styles.lowerRow}>
            <View style={styles.column}>
              <PlayerControlButton
                label="Screen Cast"
                icon={icons.cast}
                fallbackIcon="tv-outline"
                size={26}
                color={theme.audioPlayer.disabledIconColor}
                isDisabled
              />
              <Text style={[styles.caption, styles.disabledCaption]}>Screen Cast</Text>
            </View>
            <View style={styles.column}>
              <PlayerControlButton
                label="Close"
                icon={closeIcon}
                fallbackIcon="close"
                size={18}
                color={theme.audioPlayer.iconColor}
                onPress={onClose}
              />
              <Text style={styles.caption}>Close</Text>
            </View>
          </View>
        </>
      )}
    </View>
  )
}
