import { Button, Text } from 'app/design-system'
import { goToPrivacyVisibilityScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { UserSettingsNamespaces, UserSettingsUIFlagsKeys } from 'app/models/user-settings-store/user-settings-store'
import { SCREEN_HEIGHT } from 'app/platform/constants'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useEffect } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { type PopupProps, PopupWindow } from '../../popup-window'
import { Applause } from './applause'
import publicProfilesMock from './assets/publicProfilesMock.png'
import { useEntrance } from './use-entrance'

/** A one-time announcement of public profiles, with a link to the setting. */
export const PublicProfilesModal = ({ isVisible, close }: PopupProps) => {
  const { userSettingsStore } = useStores()
  const { width } = useWindowDimensions()
  const { circle, phone, bottom } = useEntrance()

  useEffect(
    () => () => {
      void userSettingsStore.updateSettings(UserSettingsNamespaces.UI_FLAGS, {
        [UserSettingsUIFlagsKeys.SHOULD_SHOW_PUBLIC_PROFILE_POPUP]: false,
      })
    },
    [userSettingsStore],
  )

  const checkOut = () => {
    close()
    setTimeout(goToPrivacyVisibilityScreen, 1000)
  }

  return (
    <PopupWindow isVisible={isVisible} bottom={10}>
      <View style={styles.top}>
        <Animated.View style={[styles.circle, { width: width * 2, height: width * 2, borderRadius: width }, circle]} />
        <Animated.Image source={publicProfilesMock} resizeMode="contain" style={[styles.phone, phone]} />
        <Applause delay={0} style={styles.left} />
        <Applause delay={400} style={styles.right} />
      </View>
      <Animated.View style={[styles.bottom, bottom]}>
        <Text
          tx="publicProfilesModal.publicProfilesLive"
          fontPreset="HEADING_BOLD"
          textAlign="center"
          style={styles.title}
        />
        <Text
          tx="publicProfilesModal.publicProfilesInfo"
          fontPreset="BODY_BOOK"
          color="darkGrey"
          textAlign="center"
          style={styles.info}
        />
        <Button theme="primary" tx="publicProfilesModal.checkItOut" onPress={checkOut} />
      </Animated.View>
    </PopupWindow>
  )
}

/** In low windows the gaps give way to the picture. */
const isLow = SCREEN_HEIGHT < 640

const styles = StyleSheet.create({
  top: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  circle: { position: 'absolute', bottom: moderateScale(50), backgroundColor: palette.tolvaBlue },
  phone: { height: '80%' },
  left: { position: 'absolute', left: moderateScale(20), bottom: moderateScale(100) },
  right: { position: 'absolute', right: moderateScale(20), bottom: moderateScale(25) },
  bottom: { width: '100%', alignItems: 'center', paddingHorizontal: moderateScale(34) },
  title: { marginTop: moderateScale(isLow ? 8 : 50), marginBottom: moderateScale(isLow ? 12 : 24) },
  info: { marginBottom: moderateScale(isLow ? 20 : 80) },
})
