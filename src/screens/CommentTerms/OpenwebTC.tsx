/*
 * Draws the page on which a reader accepts the terms for commenting: a header, a short text with
 * the linked agreement, and one button. It holds no state of its own. The theme and the `accept`
 * callback come in as props, and the theme is split into the styles that the shared form
 * components take.
 */
import { useMemo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { FormButton, FormPage } from '@/components/account'
import { OpenWebTerms } from '@/components/commenting'
import type { selectOpenWebTCTheme } from '@/data/theme'

type OpenwebTCTheme = ReturnType<typeof selectOpenWebTCTheme>

type OpenwebTCProps = { theme: OpenwebTCTheme; accept: () => Promise<void> }

export function OpenwebTC({ theme, accept }: OpenwebTCProps) {
  // A new theme object is what triggers new styles; other renders reuse the old ones.
  const styles = useMemo(() => generateOpenwebTCStyles(theme), [theme])
  return (
    <FormPage style={styles.container}>
      <Text accessibilityRole="header" style={styles.header}>
        Terms & Conditions
      </Text>
      <Text style={styles.subHeader}>To continue, we need the following information:</Text>
      <View>
        <Text style={styles.text}>By tapping accept & continue, I agree to the</Text>
        <OpenWebTerms agreement="OpenWeb" style={styles.text} linkStyle={styles.link} />
      </View>
      <FormButton
        title="Accept & Continue"
        containerStyle={styles.button}
        labelStyle={styles.buttonLabel}
        onPress={accept}
      />
    </FormPage>
  )
}

/**
 * Of the theme's button, just the two colours are used here, one for the container and one for the
 * label.
 */
const generateOpenwebTCStyles = (theme: OpenwebTCTheme) =>
  StyleSheet.create({
    container: theme.container,
    header: theme.header,
    subHeader: theme.subHeader,
    text: theme.contentText,
    link: theme.link,
    button: { backgroundColor: theme.button.backgroundColor },
    buttonLabel: { color: theme.button.color },
  })
