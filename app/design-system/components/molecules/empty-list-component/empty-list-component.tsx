import { View } from 'react-native'
import { Icon } from '../../atoms/icon'
import { Text } from '../../atoms/text'
import { styles } from './empty-list-component.styles'

/** `point` names what the list holds. */
export const EmptyListComponent = ({ point }: { point: string }) => (
  <View style={styles.box}>
    <Icon icon="x" size={100} containerStyle={styles.icon} />
    <Text tx="errors.noOne" txOptions={{ point }} fontPreset="HEADING_BOOK" textAlign="center" />
  </View>
)
