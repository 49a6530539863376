/*
 * Turns the schedule's part of the theme into the styles for its rows, header, messages and link.
 * Each row has a fixed time column of 96, and the title takes the remaining width. Text styles
 * come in pairs: `live` and `notLive` hold only what the theme supplies, while sizes and weights
 * are in separate styles that can be combined with either.
 */
import { StyleSheet } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

export type ScheduleTheme = ApplicationTheme['watch']['screen']['liveSection']['schedule']

/**
 * The order of the spreads decides which value wins. In `message`, `header` and `link`, the sizes
 * set here override the theme. In `time`, the theme comes last and can override the layout.
 */
export const generateScheduleStyles = (theme: ScheduleTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: theme.backgroundColor.color },
    message: { ...theme.baseText, fontSize: 16, lineHeight: 22, textAlign: 'center', padding: 20 },
    separator: { borderBottomWidth: 1, borderBottomColor: theme.scheduleBorder.color },
    header: {
      ...theme.baseText,
      fontSize: 18,
      fontWeight: 'bold',
      paddingHorizontal: 16,
      paddingVertical: 12,
    },

    item: { flexDirection: 'row', minHeight: 56 },
    time: { width: 96, alignItems: 'center', justifyContent: 'center', ...theme.timeContainerBackground },
    tag: { fontSize: 12, fontWeight: 'bold', marginBottom: 2 },
    liveTag: theme.liveTag,
    startTime: { fontSize: 14, textAlign: 'center' },
    title: { flex: 1, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
    titleText: { fontSize: 16, fontWeight: '600' },
    live: theme.baseText,
    notLive: theme.notLiveScheduleText,

    linkRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: 8,
      paddingRight: 20,
    },
    link: { ...theme.fullScheduleLink, fontSize: 14, fontWeight: 'bold', paddingVertical: 16 },
  })
