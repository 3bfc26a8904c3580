import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Text } from 'app/design-system/components/atoms/text'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const NoTeams = () => (
  <Announcement style={styles.box}>
    <Text tx="eventTeams.noTeamsAvailableTitle" fontPreset="BODY_BOLD" color="grey" />
    <Text
      tx="eventTeams.noTeamsAvailableDescription"
      fontPreset="SUBBODY_BOOK"
      color="grey"
      textAlign="center"
      style={styles.description}
    />
  </Announcement>
)

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(10) },
  description: { width: '75%' },
})
