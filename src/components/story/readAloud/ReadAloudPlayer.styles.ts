/*
 * Defines the colours that the read-aloud player needs and turns them into one style sheet. The
 * player creates the sheet and hands it to its playback controls, so both draw from the same set
 * of styles.
 */
import { StyleSheet } from 'react-native'

/**
 * The top-level text colours serve the headings, story details and captions. The colours in
 * `audioPlayer` serve the playback controls.
 */
export type ReadAloudTheme = {
  backgroundColor: string
  mainTextColor: string
  softTextColor: string
  disabledTextColor: string
  audioPlayer: {
    textColor: string
    iconColor: string
    disabledIconColor: string
    /**
     * Colour of the line that replaces the progress bar during an ad. The style applies it on
     * every platform, despite the name.
     */
    fakeProgressBarColorAndroid: string
  }
}

/**
 * `isTablet` only changes the horizontal padding. The button row is shared out as 1 : 2.25 : 1. On
 * a phone 320 points wide, 288 remain after the padding, so a side column gets about 68, and 122%
 * of that limits `sideButtons` to about 83 instead of 94. On a phone 390 points wide the limit is
 * about 103, so the full 94 applies.
 */
export const generateReadAloudStyles = (theme: ReadAloudTheme, isTablet: boolean) =>
  StyleSheet.create({
    player: {
      // Leaves space for the drawer's pull tab.
      paddingTop: 16,
      paddingBottom: 8,
      paddingHorizontal: isTablet ? 48 : 16,
      backgroundColor: theme.backgroundColor,
    },
    header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    picture: { width: 86, height: 86, borderRadius: 12 },
    headline: { flex: 1, gap: 4 },
    nowPlaying: { fontSize: 17, lineHeight: 20, fontWeight: 'bold', color: theme.mainTextColor },
    title: { fontSize: 14, lineHeight: 16, color: theme.softTextColor },
    controls: { paddingTop: 10 },
    /** Hides the player's view, because a recording has no image. */
    sound: {
      position: 'absolute',
      width: 1,
      height: 1,
      opacity: 0,
      overflow: 'hidden',
      pointerEvents: 'none',
    },
    failure: { flex: 1, textAlign: 'center' },
    adLine: {
      height: 20,
      marginBottom: 3,
      borderBottomWidth: 2,
      borderColor: theme.audioPlayer.fakeProgressBarColorAndroid,
    },
    times: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8 },
    time: { fontSize: 12, lineHeight: 15, color: theme.audioPlayer.textColor, fontVariant: ['tabular-nums'] },
    buttons: { flexDirection: 'row', alignItems: 'center', marginTop: 5 },
    side: { flex: 1, alignItems: 'flex-end' },
    sideButtons: {
      width: 94,
      // Keeps Cast and Close from covering the playback buttons on the narrowest phones.
      maxWidth: '122%',
      paddingRight: 24,
      flexDirection: 'row',
      justifyContent: 'space-between',
    },
    playback: { flex: 2.25, flexDirection: 'row', justifyContent: 'space-evenly' },
    story: { marginTop: 30, gap: 6 },
    storyTitle: { fontSize: 15, lineHeight: 17, fontWeight: 'bold', color: theme.mainTextColor },
    information: { fontSize: 13, lineHeight: 14, color: theme.softTextColor },
    lowerRow: { flexDirection: 'row', justifyContent: 'center', gap: 48, marginTop: 48 },
    column: { width: 60, alignItems: 'center', gap: 6 },
    caption: { fontSize: 10, lineHeight: 11, color: theme.mainTextColor },
    disabledCaption: { color: theme.disabledTextColor },
  })

/**
 * Derived from the function, so a style added there is available to components that take `styles`
 * without a second edit.
 */
export type ReadAloudStyles = ReturnType<typeof generateReadAloudStyles>
