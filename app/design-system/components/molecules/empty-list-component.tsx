import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'
import { Icon } from '../atoms/icon'
import { Text } from '../atoms/text'

/** `point` names the list's items. */
export const EmptyListComponent = ({ point }: { point: string }) => (
  <View style={styles.box}>
    <Icon icon="x" size={100} containerStyle={styles.icon} />
    <Text tx="errors.noOne" txOptions={{ point }} fontPreset="HEADING_BOOK" textAlign="center" />
  </View>
)

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: moderateScale(20) },
  icon: { marginBottom: moderateScale(20) },
})
