import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  sideBar: { marginLeft: moderateScale(12) },
  notifications: { marginRight: moderateScale(11) },
  badge: { top: '-50%', left: '40%' },
})
