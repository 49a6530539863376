import { useMemo } from 'react'
import { ScrollView, View } from 'react-native'
import { dismissKeyboardOnDrag } from '@/components/kit/dismissKeyboardOnDrag'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { UISectionList, type SectionListTheme } from '@/components/kit/list'
import { SearchField } from '@/components/kit/SearchField'
import { LINK_TYPE, type NavigationSection } from '@/data/explore'
import { generateExploreStyles } from './ExploreScreen.styles'

type ExploreScreenProps = {
  /** Groups of the station's sections. Undefined until they have loaded. */
  sections?: NavigationSection[]
  /** Whether the sections failed to load or the menu is empty. An error screen then replaces the menu. */
  hasFailed: boolean
  retry: () => void
  openSection: (section: NavigationSection) => void
  /** Number of entries that a group shows until the reader expands it. */
  listDefaultLength?: number
  searchEnabledFlag: boolean
  searchPlaceholder: string
  searchQuery: string
  submitSearch: (text: string) => void
  strings: { viewMoreButtonTitle: string; viewLessButtonTitle: string }
  theme: {
    backgroundColor?: string
    SearchField?: { input?: { selectionColor?: string } }
    SectionList?: SectionListTheme
  }
}

/** Menu with all sections of the station, and a search field. */
export function ExploreScreen({
  sections = [],
  hasFailed,
  retry,
  openSection,
  listDefaultLength,
  searchEnabledFlag,
  searchPlaceholder,
  searchQuery,
  submitSearch,
  strings,
  theme,
}: ExploreScreenProps) {
  const styles = useMemo(() => generateExploreStyles(theme), [theme])

  return (
    <View style={styles.screen}>
      {searchEnabledFlag && (
        <View style={styles.search}>
          <SearchField
            theme={theme.SearchField}
            placeholder={searchPlaceholder}
            initialValue={searchQuery}
            onSubmit={submitSearch}
          />
        </View>
      )}
      {hasFailed && <ConnectedErrorScreen retryFunction={retry} />}
      {!hasFailed && (
        <ScrollView {...dismissKeyboardOnDrag} style={styles.menu} contentContainerStyle={styles.menuContent}>
          {sections.map((group, at) => (
            <UISectionList
              // The key contains the position, because two groups can have the same name.
              key={`${at} ${group.displayName}`}
              title={group.displayName}
              sections={group.sections.map((section) => ({
                name: section.displayName,
                isExternal:
                  section.linkType === LINK_TYPE.EXTERNAL || section.linkType === LINK_TYPE.DEEP_LINK,
                onPress: () => openSection(section),
              }))}
              listDefaultLength={listDefaultLength}
              strings={strings}
              theme={theme.SectionList}
            />
          ))}
        </ScrollView>
      )}
    </View>
  )
}
