/*
 * Lays out a dialog as a full-size background with a centred card. The logo sits above the scroll
 * view, so it stays in place while a long title, message or set of children scrolls. The style
 * sheet is rebuilt from the theme when the window's width changes.
 */
import { useMemo, type ReactNode } from 'react'
import { ScrollView, Text, useWindowDimensions, View } from 'react-native'
import { CacheableSvgImage } from '../fileCache'
import { generateUiParentModalStyles, type ModalTheme } from './UiParentModal.styles'

export type UiParentModalProps = {
  stationLogoUrl?: string
  theme?: ModalTheme
  title: string
  body: string
  children?: ReactNode
}

/** Frame of a dialog that covers the whole app. Shows the station's logo, a title, a message and the children. */
export function UiParentModal({ stationLogoUrl = '', theme, title, body, children }: UiParentModalProps) {
  const { width } = useWindowDimensions()
  // The memo compares `theme` by identity. A caller that creates the theme object inline gets a
  // new style sheet on every render, so keep the object stable.
  const styles = useMemo(() => generateUiParentModalStyles(theme, width), [theme, width])

  return (
    <View testID="background" style={styles.background}>
      <View testID="foreground" style={styles.foreground}>
        <View testID="stationLogoBox" style={styles.stationLogoBox}>
          <CacheableSvgImage url={stationLogoUrl} style={styles.stationLogo} />
        </View>
        <ScrollView alwaysBounceVertical={false} style={styles.scrollArea}>
          <Text testID="title" style={styles.title} accessibilityRole="header">
            {title}
          </Text>
          <Text testID="body" style={styles.body}>
            {body}
          </Text>
          <View testID="content" style={styles.content}>
            {children}
          </View>
        </ScrollView>
      </View>
    </View>
  )
}
