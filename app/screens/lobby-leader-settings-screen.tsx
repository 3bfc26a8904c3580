import { useIsFocused } from '@react-navigation/native'
import { LONGEST } from 'app/api/records/limits'
import { FormField, FormLabel, FormScrollView, FormTextCell, FormToggleField, useForm } from 'app/components/form-cells'
import { Header } from 'app/components/legacy/header'
import { Loader } from 'app/components/legacy/loader'
import { Screen } from 'app/components/screen'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { color, spacing, themePalette } from 'app/theme'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { editText } from './special-text-input-screen/edit-text'

/** Who may join and who may invite. The name is edited and saved on its own page. */
export const LobbyLeaderSettingsScreen = observer(({ navigation, route }: ScreenProps<'lobbyLeaderSettingsScreen'>) => {
  const { lobbyStore, userStore } = useStores()
  const { lobby } = lobbyStore
  const [newName, setNewName] = useState('')
  const form = useForm({
    values: {
      isPrivate: Boolean(lobby?.is_private),
      requestToJoin: Boolean(lobby?.request_to_join),
      membersCanInvite: Boolean(lobby?.members_can_invite),
    },
    save: async (switches) => {
      const result = await lobbyStore.updateLobby({ lobbyId: lobby?.id ?? '', ...switches })
      return lobbyStore.isLobbyLeader ? result : { kind: 'stale' } // see `tellAndLeave`
    },
  })
  const isPrivate = form.watch('isPrivate')

  const reopenLobbySheet = useStableCallback(() => {
    if (lobbyStore.isInLobby) route.params?.reopenLobbySheet?.()
  })
  useEffect(() => reopenLobbySheet, [reopenLobbySheet])

  /** For example, the user has left the lobby on another device. */
  const isOver = !lobbyStore.isLobbyLeader
  const isFocused = useIsFocused()
  const tellAndLeave = useStableCallback(() => {
    showGeneralAlert({ titleTx: 'lobbyLeaderSettings.notLeader' })
    form.leave()
  })
  useEffect(() => {
    if (isOver && isFocused && userStore.isLoggedIn) tellAndLeave()
  }, [isOver, isFocused, userStore, tellAndLeave])

  const rename = () =>
    editText(navigation, {
      headerTx: 'lobbyLeaderSettings.lobbyName',
      placeholderTx: 'lobbyLeaderSettings.lobbyName',
      initialValue: newName,
      maxLength: LONGEST.lobbyName,
      async save(typed) {
        const name = typed.trim()
        const result = await lobbyStore.updateLobby({ lobbyId: lobby?.id ?? '', name })
        if (result.kind === 'ok') setNewName(name)
        else if (result.kind !== 'stale' && !lobbyStore.isLobbyLeader) return { kind: 'ok' } // see `tellAndLeave`
        return result
      },
      failures: { 'bad-request': 'lobbyLeaderSettings.lobbyNameErrorInappropriate' },
    })

  return (
    <Screen keyboardDismissOnTapOutside disableKeyboardAvoidBehavior statusBarColor={color.homeHeader}>
      <Header
        style={{ backgroundColor: color.homeHeader }}
        headerTx="lobbyLeaderSettings.lobbySettingsHeader"
        titleStylePreset="title"
        leftTx="common.cancel"
        leftTextStyle={{ color: themePalette.black }}
        onLeftPress={form.leave}
        rightTx={form.isSaving ? undefined : 'common.done'}
        rightTextStyle={{ color: themePalette.tolvaBlue }}
        rightComponent={<Loader size="small" />}
        onRightPress={lobby && form.isChanged ? form.submit : form.leave}
      />
      <FormScrollView isBusy={form.isSaving}>
        <View style={{ height: spacing[3] }} />
        <FormTextCell
          text={newName || lobby?.lobbyName}
          rightIcon="back"
          rightIconStyle={{ width: 14, height: 14, tintColor: themePalette.grey, transform: [{ rotate: '180deg' }] }}
          onPress={rename}
        />
        <FormLabel tx="lobbyLeaderSettings.addCustomName" />
        <View style={{ height: spacing[5] }} />
        <FormField form={form} name="isPrivate">
          {(field) => <FormToggleField {...field} tx="lobbyLeaderSettings.makeLobbyPrivate" tapCellToSwitch />}
        </FormField>
        {isPrivate ? (
          <>
            <FormField form={form} name="requestToJoin">
              {(field) => <FormToggleField {...field} tx="lobbyLeaderSettings.canRequestToJoin" tapCellToSwitch />}
            </FormField>
            <FormField form={form} name="membersCanInvite">
              {(field) => <FormToggleField {...field} tx="lobbyLeaderSettings.membersCanInvite" tapCellToSwitch />}
            </FormField>
          </>
        ) : null}
        <FormLabel
          tx="lobbyLeaderSettings.togglePrivate"
          txOptions={{ lobbyStatus: translate(isPrivate ? 'lobbyLeaderSettings.private' : 'lobbyLeaderSettings.open') }}
        />
      </FormScrollView>
    </Screen>
  )
})
