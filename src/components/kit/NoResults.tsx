/*
 * Tells the reader that a search found nothing, with a heading and instructions below it, both
 * taken from the search screen's strings in the store, so it must render inside the Redux
 * provider.
 */
import { View } from 'react-native'
import { useAppSelector } from '@/data/hooks'
import { selectSearchScreenStrings } from '@/data/strings'
import { Typography } from './Typography'

export function NoResults({ testID }: { testID?: string }) {
  const { noResultsFound, noResultsInstructions } = useAppSelector(selectSearchScreenStrings)
  return (
    <View testID={testID}>
      <Typography type="h1" color="primary" className="w-full px-4">
        {noResultsFound}
      </Typography>
      <Typography type="h3" color="text" className="px-4">
        {noResultsInstructions}
      </Typography>
    </View>
  )
}
