import { Button } from 'app/design-system/components/atoms/button'
import { Icon, type IconKey } from 'app/design-system/components/atoms/icon'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Text } from 'app/design-system/components/atoms/text'
import { BottomSheet, type SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { showFailure } from 'app/dialogs/show-failure'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

const offers = {
  private: {
    header: 'accountPrivacyScreen.switchToPrivateHeader',
    profile: 'accountPrivacyScreen.switchPrivateProfileLabel',
    requests: 'accountPrivacyScreen.switchPrivateRequestsLabel',
    button: 'accountPrivacyScreen.switchToPrivateButton',
  },
  public: {
    header: 'accountPrivacyScreen.switchToPublicHeader',
    profile: 'accountPrivacyScreen.switchPublicProfileLabel',
    requests: 'accountPrivacyScreen.switchPublicRequestsLabel',
    button: 'accountPrivacyScreen.switchToPublicButton',
  },
} as const

/** Makes a public profile private, and a private one public. */
export const SwitchPrivacySheet = observer(function SwitchPrivacySheet({ sheet }: { sheet: SheetRef }) {
  const { userSettingsStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  /** Kept until the sheet has closed, so that its text doesn't change while it slides out. */
  const [switchingTo, setSwitchingTo] = useState<keyof typeof offers>()
  const offered = switchingTo ?? (userSettingsStore.isProfilePrivate ? 'public' : 'private')
  const { header, profile, requests, button } = offers[offered]

  const change = async () => {
    setSwitchingTo(offered)
    const result = await userSettingsStore.setProfilePrivate(offered === 'private')
    showFailure(result)
    if (result.kind !== 'ok') setSwitchingTo(undefined) // the sheet may be reopened before it has closed
    sheet.current?.dismiss()
  }
  return (
    <BottomSheet
      sheetRef={sheet}
      snapPoints={['50%']}
      useNewHandle
      accessibilityLabel={translate(header)}
      onDismiss={() => setSwitchingTo(undefined)}
    >
      <View style={[styles.sheet, { paddingBottom: bottom + styles.sheet.padding }]}>
        <View style={styles.header}>
          <Text tx={header} fontPreset="CALLOUT_MEDIUM" accessibilityRole="header" style={styles.text} />
          <IconButton
            icon="thinX"
            color="grey"
            size={16}
            hitSlop={20}
            accessibilityLabel={translate('common.close')}
            onPress={() => sheet.current?.dismiss()}
          />
        </View>
        <Consequence icon="profile" tx={profile} />
        <Consequence icon="mail" tx={requests} />
        <View style={styles.button}>
          <Button
            preset="round_large"
            tx={button}
            loading={Boolean(switchingTo)}
            disabled={Boolean(switchingTo)}
            onPress={() => void change()}
          />
        </View>
      </View>
    </BottomSheet>
  )
})

const Consequence = ({ icon, tx }: { icon: IconKey; tx: TxKey }) => (
  <View style={styles.consequence}>
    <Icon icon={icon} size={22} color="grey" />
    <Text tx={tx} fontPreset="BODY_BOOK" style={styles.text} />
  </View>
)

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: moderateScale(20), padding: moderateScale(20) },
  header: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  text: { flex: 1 },
  consequence: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(15) },
  button: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
})
