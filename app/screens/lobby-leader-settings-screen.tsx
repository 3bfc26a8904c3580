import { FormLabel, FormTextCell, FormToggleField } from 'app/components/form-cells'
import { Header } from 'app/components/header'
import { Loader } from 'app/components/loader'
import { Screen } from 'app/components/screen'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToSpecialTextInputScreen } from 'app/navigators/go-to'
import type { ScreenProps } from 'app/navigators/routes'
import { color, palette, spacing } from 'app/theme'
import { tellFailure } from 'app/utils/tell-failure'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { View } from 'react-native'

interface Switches {
  isPrivate?: boolean
  requestToJoin?: boolean
  membersCanInvite?: boolean
}

/** Who may join the lobby and who may invite. The name has a page of its own and is saved there. */
export const LobbyLeaderSettingsScreen = observer(({ navigation, route }: ScreenProps<'lobbyLeaderSettingsScreen'>) => {
  const { lobbyStore } = useStores()
  const { lobby } = lobbyStore
  const [isSaving, setIsSaving] = useState(false)
  const [newName, setNewName] = useState('')
  const [changes, setChanges] = useState<Switches>()
  const {
    isPrivate = Boolean(lobby?.is_private),
    requestToJoin = Boolean(lobby?.request_to_join),
    membersCanInvite = Boolean(lobby?.members_can_invite),
  } = changes ?? {}
  const change = (value: Switches) => setChanges((known) => ({ ...known, ...value }))

  const reopenLobbySheet = route.params?.reopenLobbySheet
  useEffect(
    () => reopenLobbySheet && navigation.addListener('beforeRemove', reopenLobbySheet),
    [navigation, reopenLobbySheet],
  )

  const done = async () => {
    if (!changes || !lobby) return navigation.goBack()
    setIsSaving(true)
    const result = await lobbyStore.updateLobby({ lobbyId: lobby.id, isPrivate, requestToJoin, membersCanInvite })
    setIsSaving(false)
    if (result.kind !== 'ok') tellFailure(result)
    else if (navigation.isFocused()) navigation.goBack()
  }

  const rename = () =>
    goToSpecialTextInputScreen(navigation, {
      headerTx: 'lobbyLeaderSettings.lobbyName',
      placeholderTx: 'lobbyLeaderSettings.lobbyName',
      initialValue: newName,
      async handleDone(name, setLoading, setErrorTx) {
        if (!lobby) return
        setLoading(true)
        const { kind } = await lobbyStore.updateLobby({ lobbyId: lobby.id, name })
        setLoading(false)
        if (kind === 'bad-request') return setErrorTx('lobbyLeaderSettings.lobbyNameErrorInappropriate')
        if (kind !== 'ok') return setErrorTx('errors.default')
        setNewName(name)
        change({})
        const isOpen = navigation.getState().routes.some(({ key }) => key === route.key)
        if (isOpen) navigation.navigate(route.name, undefined, { pop: true, merge: true })
      },
    })

  return (
    <Screen keyboardDismissOnTapOutside disableKeyboardAvoidBehavior statusBarColor={color.homeHeader}>
      <Header
        headerTx="lobbyLeaderSettings.lobbySettingsHeader"
        titleStylePreset="title"
        titleStyle={{ fontWeight: 'bold', fontSize: 18 }}
        leftTx="common.cancel"
        leftTextStyle={{ color: palette.black }}
        onLeftPress={navigation.goBack}
        rightTx={isSaving ? undefined : 'common.done'}
        rightTextStyle={{ color: palette.tolvaBlue }}
        rightComponent={<Loader size="small" />}
        onRightPress={done}
      />
      <View style={{ height: spacing[3] }} />
      <FormTextCell
        text={newName || lobby?.lobbyName}
        rightIcon="back"
        rightIconStyle={{ width: 14, height: 14, tintColor: palette.grey, transform: [{ rotate: '180deg' }] }}
        onPress={rename}
      />
      <FormLabel tx="lobbyLeaderSettings.addCustomName" />
      <View style={{ height: spacing[5] }} />
      <FormToggleField
        tx="lobbyLeaderSettings.makeLobbyPrivate"
        value={isPrivate}
        onChange={(value) => change({ isPrivate: value })}
        tapCellToSwitch
      />
      {isPrivate ? (
        <>
          <FormToggleField
            tx="lobbyLeaderSettings.canRequestToJoin"
            value={requestToJoin}
            onChange={(value) => change({ requestToJoin: value })}
            tapCellToSwitch
          />
          <FormToggleField
            tx="lobbyLeaderSettings.membersCanInvite"
            value={membersCanInvite}
            onChange={(value) => change({ membersCanInvite: value })}
            tapCellToSwitch
          />
        </>
      ) : null}
      <FormLabel
        tx="lobbyLeaderSettings.togglePrivate"
        txOptions={{ lobbyStatus: translate(isPrivate ? 'lobbyLeaderSettings.private' : 'lobbyLeaderSettings.open') }}
      />
    </Screen>
  )
})
