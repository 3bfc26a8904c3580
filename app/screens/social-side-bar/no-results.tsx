import { Text } from 'app/design-system/components/atoms/text'
import { View } from 'react-native'
import { styles } from './social-side-bar.styles'

export const NoResults = () => (
  <View style={styles.noResults}>
    <Text tx="socialSideBar.noResults" fontPreset="SUBBODY_MEDIUM" color="grey" textAlign="center" />
    <Text tx="socialSideBar.trySomethingElse" fontPreset="SUBBODY_BOOK" color="lightGrey" textAlign="center" />
  </View>
)
