/*
 * Shows four placeholder cards in a column while there are no stories to show. The first is large
 * unless large cards are suppressed. `LoadingScreen` gets its theme from the caller, while
 * `ConnectedLoadingScreen` reads it from the store.
 */
import { StyleSheet, View, type ViewProps } from 'react-native'
import { LargeTeaserCard, SmallTeaserCard, type TeaserCardTheme } from '@/components/cards'
import { useAppSelector } from '@/data/hooks'
import { selectTeaserNewsFeedThemeConfig } from '@/data/theme'

/**
 * The view props go to the outer view. A given `style` comes after the column's own style, so it
 * wins where both set a value.
 */
type LoadingScreenProps = ViewProps & { theme?: TeaserCardTheme; suppressLargeCards?: boolean }

/** Placeholder for the first stories of a list. */
export const LoadingScreen = ({ theme, suppressLargeCards, style, ...viewProps }: LoadingScreenProps) => (
  <View {...viewProps} style={[styles.column, style]}>
    {suppressLargeCards ? (
      <SmallTeaserCard isLoading theme={theme} />
    ) : (
      <LargeTeaserCard isLoading theme={theme} />
    )}
    <SmallTeaserCard isLoading theme={theme} />
    <SmallTeaserCard isLoading theme={theme} />
    <SmallTeaserCard isLoading theme={theme} />
  </View>
)

export const ConnectedLoadingScreen = (props: Pick<LoadingScreenProps, 'suppressLargeCards'>) => (
  <LoadingScreen {...props} theme={useAppSelector(selectTeaserNewsFeedThemeConfig)} />
)

const styles = StyleSheet.create({ column: { width: '100%', gap: 10, paddingHorizontal: 10 } })
