import type { LFGEventRecord } from 'app/api/records/lfg'
import { Text } from 'app/design-system/components/atoms/text'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

/** A user who is looking for players. */
export const LfgBeaconItem = ({ item }: { item: LFGEventRecord }) => (
  <View style={styles.row}>
    <Text text={item.lead_user?.username} fontFamily="medium" style={styles.name} />
  </View>
)

const styles = StyleSheet.create({
  row: {
    minHeight: 62,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 13,
    backgroundColor: palette.passiveGrey,
  },
  name: { fontSize: moderateScale(15) },
})
