/*
 * Builds the styles of one alert page: a header row, then a text panel that is pulled up over the
 * lower part of the image. A page theme can replace the colours one by one, and missing ones fall
 * back to the defaults here.
 */
import { StyleSheet } from 'react-native'

export type AlertContentTheme = Partial<
  Record<
    | 'headingColor'
    | 'dismissLinkColor'
    | 'backgroundColor'
    | 'titleColor'
    | 'bodyTextColor'
    | 'horizontalLineColor'
    | 'seeMoreButtonColor',
    string
  >
>

/**
 * Default for the heading's background, the title, the rule and the button, so an unthemed page
 * has one accent colour.
 */
const PURPLE = '#894DE2'
/** Height by which the text panel covers the image. */
const OVERLAP = 52
const SPACE_BELOW = 16

/**
 * The panel's negative top margin moves it 52 points up onto the image. This relies on
 * `AlertContent` rendering the panel directly after the image, which also draws it on top. The
 * left margin of 32 leaves a strip of the image visible beside it.
 */
export const generateAlertContentStyles = (theme: AlertContentTheme) =>
  StyleSheet.create({
    header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', padding: 16 },
    heading: {
      flexShrink: 1,
      color: '#FFF',
      backgroundColor: theme.headingColor ?? PURPLE,
      fontSize: 12,
      fontWeight: '700',
      paddingVertical: 6,
      paddingHorizontal: 10,
    },
    dismiss: {
      color: theme.dismissLinkColor ?? '#00AEFF',
      fontSize: 12,
      fontWeight: '500',
      marginLeft: 10,
    },
    panel: {
      marginTop: -OVERLAP,
      marginBottom: SPACE_BELOW,
      marginLeft: 32,
      paddingLeft: 24,
      paddingRight: 56,
      backgroundColor: theme.backgroundColor ?? '#FFF',
    },
    title: { color: theme.titleColor ?? PURPLE, fontSize: 24, fontWeight: '700', paddingVertical: 12 },
    body: { color: theme.bodyTextColor ?? '#000', fontSize: 12, fontWeight: '500' },
    rule: {
      width: 62,
      marginVertical: 12,
      borderTopWidth: 1,
      borderColor: theme.horizontalLineColor ?? PURPLE,
    },
    button: {
      marginTop: 24,
      padding: 12,
      borderRadius: 20,
      backgroundColor: theme.seeMoreButtonColor ?? PURPLE,
    },
    buttonText: { color: '#FFF', fontSize: 14, fontWeight: '700', textAlign: 'center' },
  })
