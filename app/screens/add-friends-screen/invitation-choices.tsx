import { DismissKeyboard } from 'app/components/screen'
import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { canOnlyCopyInvitation, inviteByShareSheet, inviteBySMS } from 'app/dialogs/invite'
import { type Navigation, show } from 'app/go-to/steps'
import type { TxKey } from 'app/i18n/translate'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { ScrollView } from 'react-native'
import { styles } from './add-friends-screen.styles'

/** Invitations for people without an account. */
export const InvitationChoices = ({ navigation }: { navigation: Navigation }) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
    <DismissKeyboard style={styles.choices}>
      <Text tx="common.orUppercase" fontPreset="SUBBODY_BOOK" color="darkGrey" />
      {canOnlyCopyInvitation ? (
        <Choice tx="inviteFriends.copyInviteLink" onPress={() => void inviteByShareSheet()} />
      ) : (
        <>
          <Choice
            tx="settings.inviteFromContacts"
            onPress={() => show(navigation, 'inviteFriendsScreen', { isOnboarding: false })}
          />
          <Choice tx="settings.inviteBySMS" onPress={() => void inviteBySMS()} />
          <Choice tx="settings.inviteBy" onPress={() => void inviteByShareSheet()} />
        </>
      )}
    </DismissKeyboard>
  </ScrollView>
)

const Choice = ({ tx, onPress }: { tx: TxKey; onPress: () => void }) => (
  <Button
    preset="round_large"
    theme="secondary_blue"
    tx={tx}
    onPress={() => {
      hideKeyboard()
      onPress()
    }}
  />
)
