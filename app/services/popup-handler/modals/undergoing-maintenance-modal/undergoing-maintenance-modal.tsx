import { FlexView, Image, Text } from 'app/design-system'
import { verificationMascotConstruction } from 'app/design-system/assets'
import { type PopupProps, PopupWindow } from '../../popup-window'
import { styles } from './undergoing-maintenance-modal.styles'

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
