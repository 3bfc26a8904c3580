import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { LabelRow, SpacerRow, SwitchRow } from 'app/design-system/components/molecules/rows'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { PrivacyPage } from './privacy-page'
import { SwitchPrivacySheet } from './switch-privacy-sheet'

/** Whether the profile is private; a sheet explains what a change means before it is made. */
export const AccountPrivacyScreen = observer<ScreenProps<'accountPrivacyScreen'>>(function AccountPrivacyScreen() {
  const { isProfilePrivate } = useStores().userSettingsStore
  const sheet = useSheetRef()
  return (
    <>
      <PrivacyPage titleTx="userEditProfileScreen.accountPrivacy">
        <SpacerRow size={15} />
        <SwitchRow
          titleTx="accountPrivacyScreen.privateProfile"
          value={isProfilePrivate}
          disableTouches
          onPress={() => sheet.current?.present()}
        />
        <LabelRow tx="accountPrivacyScreen.privateProfileLabel" />
      </PrivacyPage>
      <SwitchPrivacySheet sheet={sheet} />
    </>
  )
})
