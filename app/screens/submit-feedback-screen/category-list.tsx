import { ActionMenu } from 'app/components/action-menu'
import { Text } from 'app/components/legacy/text'
import { ScrollView, View } from 'react-native'
import { styles } from './submit-feedback-screen.styles'

/** The server's category names, not translated. */
const categories = [
  'Games',
  'Events',
  'Profile',
  'Communities',
  'Teams',
  'Lobbies',
  'Social Sidebar',
  'Random Cool Idea',
]

export const CategoryList = ({ onChoose }: { onChoose: (category: string) => void }) => (
  <ScrollView style={styles.page}>
    <View style={styles.heading}>
      <Text preset="header" tx="submitFeedbackScreen.yourInput" accessibilityRole="header" />
      <Text preset="secondary" tx="submitFeedbackScreen.whichPart" />
    </View>
    <ActionMenu defaultNextIcon actions={categories.map((title) => ({ title, action: () => onChoose(title) }))} />
  </ScrollView>
)
