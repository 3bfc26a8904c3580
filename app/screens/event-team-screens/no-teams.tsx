import { Text } from 'app/design-system/components/atoms/text'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

export const NoTeams = () => (
  <View role="status" style={styles.box}>
    <Text tx="eventTeams.noTeamsAvailableTitle" fontPreset="BODY_BOLD" color="grey" />
    <Text
      tx="eventTeams.noTeamsAvailableDescription"
      fontPreset="SUBBODY_BOOK"
      color="grey"
      textAlign="center"
      style={styles.description}
    />
  </View>
)

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(10) },
  description: { width: '75%' },
})
