import { FlexView, Image, Text } from 'app/design-system'
import { verificationMascotConstruction } from 'app/design-system/assets'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { type PopupProps, PopupWindow } from '../popup-window'

export const UndergoingMaintenanceModal = ({ isVisible }: PopupProps) => (
  <PopupWindow isVisible={isVisible}>
    <FlexView flexDirection="column" alignItems="center" style={styles.content}>
      <Image source={verificationMascotConstruction} withAspectRatio style={styles.picture} />
      <Text
        tx="maintenanceModal.undergoingMaintenanceTitle"
        fontPreset="CALLOUT_BOLD"
        textAlign="center"
        style={styles.title}
      />
      <Text tx="maintenanceModal.undergoingMaintenanceMessage" fontPreset="BODY_BOOK" textAlign="center" />
    </FlexView>
  </PopupWindow>
)

const styles = StyleSheet.create({
  content: { width: '100%', paddingTop: moderateScale(150), paddingHorizontal: moderateScale(20) },
  picture: { width: '50%' },
  title: { marginBottom: moderateScale(15) },
})
