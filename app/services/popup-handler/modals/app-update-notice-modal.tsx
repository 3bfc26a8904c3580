import { Button, FlexView, Text } from 'app/design-system'
import { attemptAppUpgrade } from 'app/platform/updates/attempt-app-upgrade'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { type PopupProps, PopupWindow } from '../popup-window'

/** Shown when the server announces a newer version of the app. Only an update closes it. */
export const AppUpdateNoticeModal = ({ isVisible }: PopupProps) => (
  <PopupWindow isVisible={isVisible}>
    <FlexView flex={1} flexDirection="column" centerAll style={styles.content}>
      <Text tx="appUpdateNoticePopUp.updateRequired" fontPreset="HEADING_MEDIUM" textAlign="center" />
      <Text tx="appUpdateNoticePopUp.pleaseUpdateApp" fontPreset="SMALL_BOOK" textAlign="center" />
      <Button preset="round_large" tx="appUpdateNoticePopUp.update" onPress={attemptAppUpgrade} style={styles.button} />
    </FlexView>
  </PopupWindow>
)

const styles = StyleSheet.create({
  content: { gap: moderateScale(16), paddingHorizontal: moderateScale(24) },
  button: { marginTop: moderateScale(16) },
})
