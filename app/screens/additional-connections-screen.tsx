import { IconPlateButton } from 'app/components/icon-plate-button'
import { Loader } from 'app/components/legacy/loader'
import { Overlay } from 'app/components/overlay'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { authorizeOAuth } from 'app/dialogs/sign-on'
import { useTask } from 'app/dialogs/use-task'
import { useStores } from 'app/models/root-store/root-store-context'
import type { UserStore } from 'app/models/user-store/user-store'
import type { ScreenProps } from 'app/navigators/routes'
import { spacing, themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { SettingsHeader } from './settings-screen/settings-header'

type Account = UserStore['externalAccounts'][number]

const icons = {
  free: { icon: 'circlePlus', color: themePalette.flatBlue },
  linked: { icon: 'checkMark', color: themePalette.green },
  removable: { icon: 'removeHollow', color: themePalette.red },
} as const

/** Links accounts of outside services, and unlinks them. */
export const AdditionalConnectionsScreen = observer(function AdditionalConnectionsScreen(
  _: ScreenProps<'additionalConnectionsScreen'>,
) {
  const { userStore } = useStores()
  const { externalAccounts } = userStore
  const [isEditing, setIsEditing] = useState(false)
  const { isBusy, run } = useTask()
  const { state, reload } = useLoad(userStore.fetchExternalAccounts)

  const link = ({ oauthUrl, saveTokensUrl }: Account) =>
    run(
      async () => {
        const tokens = await authorizeOAuth(oauthUrl)
        return tokens ? userStore.saveExternalAccountToken(saveTokensUrl, tokens) : undefined
      },
      (failure) => showFailure(failure, { conflict: 'cs2VerificationScreen.conflictErrorText' }),
    )
  const askToUnlink = ({ label, external_provider }: Account) =>
    showGeneralAlert({
      titleTx: 'additionalConnections.disconnectAccount',
      messageTx: 'additionalConnections.sureDelete',
      messageTxOptions: { provider: label },
      buttons: [
        { tx: 'common.confirm', onPress: () => void run(() => userStore.disconnectExternalAccount(external_provider)) },
        { tx: 'common.cancel', style: 'cancel' },
      ],
    })

  return (
    <Screen>
      <SettingsHeader
        backTx="common.back"
        headerTx="additionalConnections.additionalConnections"
        rightTx={isEditing ? 'common.done' : 'common.edit'}
        onRightPress={() => setIsEditing(!isEditing)}
      />
      {externalAccounts.length ? (
        <ScrollView contentContainerStyle={styles.list}>
          {externalAccounts.map((account) => {
            const { connected, external_provider, img_url, label } = account
            const { icon, color } = icons[connected ? (isEditing ? 'removable' : 'linked') : 'free']
            return (
              <IconPlateButton
                key={external_provider}
                image={img_url}
                text={label}
                rightIcon={icon}
                rightIconProps={{ color, size: 18 }}
                disabled={connected && !isEditing}
                onPress={() => (connected ? askToUnlink(account) : void link(account))}
              />
            )
          })}
        </ScrollView>
      ) : (
        <ListState state={state} onRetry={reload} tx="common.listIsEmpty" />
      )}
      <Overlay isVisible={isBusy} style={styles.overlay}>
        <Loader color={themePalette.white} />
      </Overlay>
    </Screen>
  )
})

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing[4] },
  overlay: { alignItems: 'center', justifyContent: 'center' },
})
