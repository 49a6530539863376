/*
 * Shows the recommendations wall in a scroll view, for a fixed story address and with the dark
 * mode flag of the current theme. Clicks are accepted and ignored.
 */
import { ScrollView } from 'react-native'
import { TaboolaWall } from '@/components/recommendations'
import { useDarkmode } from '@/data/theme'
import type { Example } from '../Example'

function Wall() {
  const darkMode = useDarkmode()
  return (
    <ScrollView className="flex-1">
      <TaboolaWall
        storyUrl="https://www.example.com/news/local/harbor-bridge"
        darkMode={darkMode}
        style={{ paddingHorizontal: 20 }}
        onClick={() => {}}
      />
    </ScrollView>
  )
}

export const examples: Example[] = [{ name: 'recommendations', render: () => <Wall /> }]
