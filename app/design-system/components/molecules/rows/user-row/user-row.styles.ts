import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(9),
  },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  avatar: { marginRight: moderateScale(10) },
  texts: { flex: 1 },
  name: { flexDirection: 'row' },
})
