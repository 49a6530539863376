/*
 * Renders the contact options as a scrolling column of rows. It holds no state and calls back when
 * a row is pressed.
 */
import { useMemo } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { AccountRow } from '@/components/account'
import type { selectHelpSupportScreenStrings } from '@/data/strings'
import type { selectHelpSupportScreenTheme } from '@/data/theme'
import { Locators } from '@/theme/Locators'

type HelpSupportScreenProps = {
  /**
   * When false, the survey row is left out and the contact row comes first.
   */
  hasSurvey: boolean
  openSurvey: () => void
  openContactPage: () => void
  strings: ReturnType<typeof selectHelpSupportScreenStrings>
  /**
   * The page style reads only the container colors, while the rows get the whole theme.
   */
  theme: ReturnType<typeof selectHelpSupportScreenTheme>
}

export function HelpSupportScreen({
  hasSurvey,
  openSurvey,
  openContactPage,
  strings,
  theme,
}: HelpSupportScreenProps) {
  const styles = useMemo(() => generateHelpSupportStyles(theme), [theme])
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.rows}>
      {hasSurvey && (
        <AccountRow
          title={strings.surveyButtonText}
          theme={theme}
          testID={Locators.ShareAppFeedback}
          onPress={openSurvey}
        />
      )}
      <AccountRow
        title={strings.contactUsButtonText}
        theme={theme}
        testID={Locators.ContactUs}
        onPress={openContactPage}
      />
    </ScrollView>
  )
}

/**
 * This constant is defined below the component that uses it. That works because it is called only
 * on render, after the module has loaded. The colors under container must exist, since they are
 * read without a fallback.
 */
const generateHelpSupportStyles = ({ container }: HelpSupportScreenProps['theme']) =>
  StyleSheet.create({
    page: {
      flex: 1,
      backgroundColor: container.backgroundColor,
      borderTopWidth: 1,
      borderTopColor: container.borderTopColor,
    },
    rows: { gap: 16, padding: 20 },
  })
