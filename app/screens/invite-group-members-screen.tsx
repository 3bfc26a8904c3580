import { firstFailure } from 'app/api/result'
import { Header } from 'app/components/legacy/header'
import { Text } from 'app/components/legacy/text'
import { PickerList, type PickerRowProps, usePicker } from 'app/components/picker'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { UserItem } from 'app/components/user-item'
import { Button } from 'app/design-system/components/atoms/button'
import { FooterGradient } from 'app/design-system/components/atoms/footer-gradient'
import { Headline } from 'app/design-system/components/atoms/headline'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { showFailure } from 'app/dialogs/show-failure'
import { translate } from 'app/i18n/translate'
import type { Friend } from 'app/models/friends-store/friend'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { type WithInAppNotification, withInAppNotification } from 'app/services/in-app-notification'
import { spacing, themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useGroup } from './group-screen/use-group'

/** Friends to invite to a group. They are invited once the banner with "Undo" has gone. */
export const InviteGroupMembersScreen = withInAppNotification(
  observer(function InviteGroupMembersScreen({
    route,
    navigation,
    showInAppNotification,
  }: ScreenProps<'inviteGroupMembersScreen'> & WithInAppNotification) {
    const { groupID, isNewGroup = false } = route.params
    const rootStore = useStores()
    const { friendsStore, groupStore, userStore } = rootStore
    const { group, notice } = useGroup(groupID)
    const picker = usePicker<Friend>()
    const isDone = useRef(false)
    const loadPeople = async () => {
      if (friendsStore.friendsState === 'error') friendsStore.fetchFriendData()
      return firstFailure(await Promise.all([group?.getGroupMemberRoles(), group?.getGroupInvitedMembers()]))
    }
    const { reload } = useLoad(loadPeople, { once: true }) // the group's page below reloads them at each return
    if (notice) return notice

    // Without this data, the page would offer to invite existing members.
    const missing = (['member roles', 'invitations'] as const).find((part) => group?.stateOf(part) !== 'done')
    const friendsState = friendsStore.knowsFriends ? 'done' : friendsStore.friendsState

    // Includes banned users.
    const known = new Set(group?.memberRoles.map(({ user_id }) => user_id))
    const candidates = [...friendsStore.friends.values()].filter(
      ({ id }) => picker.isChosen({ id }) || !(known.has(id) || group?.isInvited(id)),
    )

    const done = () => {
      if (isDone.current) return
      isDone.current = true
      navigation.goBack()
      const userIds = picker.chosen.map(({ id }) => id)
      if (!userIds.length) return
      const setWaiting = (isWaiting: boolean) => groupStore.getGroup(groupID)?.setToBeInvited(userIds, isWaiting)
      const { session } = userStore
      const invite = async () => {
        if (userStore.session !== session) return // another user may be signed in by now
        const result = await groupStore.sendGroupInvites(groupID, userIds)
        setWaiting(false)
        const isFinal = 'code' in result && result.code === 'NOT_INVITED'
        const again = { tx: 'common.tryAgain', onPress: () => void invite() } as const
        showFailure(result, {}, isFinal ? undefined : [{ tx: 'common.cancel', style: 'cancel' }, again])
      }
      setWaiting(true)
      showInAppNotification({
        messageTx: 'inviteGroupMembersScreen.usersInvitedMessage',
        icon: 'checkMark',
        buttonTextTx: 'common.undo',
        onButtonPress: () => setWaiting(false),
        autoHide: 5,
        onNotificationHide: invite,
      })
    }
    return (
      <Screen statusBarColor="white" disableKeyboardAvoidBehavior>
        <Header
          leftIcon="back"
          onLeftPress={navigation.goBack}
          headerTx={isNewGroup ? undefined : 'inviteGroupMembersScreen.inviteMembers'}
          titleStylePreset="title"
          rightTx="common.done"
          rightTextStyle={{ color: themePalette.tolvaBlue }}
          onRightPress={done}
        />
        {isNewGroup ? (
          <View style={styles.welcome}>
            <Headline>
              <Text preset="header" tx="inviteGroupMembersScreen.woot" align="center" />
            </Headline>
            <Text
              preset="secondary"
              tx="inviteGroupMembersScreen.needsMembers"
              txOptions={{ groupName: group?.name ?? '' }}
              align="center"
            />
          </View>
        ) : null}
        <PickerList
          picker={picker}
          sections={[{ items: missing ? [] : sortFriends(candidates, rootStore) }]}
          renderRow={(row) => <FriendRow {...row} />}
          empty={
            <ListState
              state={missing ? group?.stateOf(missing) : friendsState}
              text={translate('inviteGroupMembersScreen.empty')}
              onRetry={reload}
            />
          }
          style={styles.list}
          contentContainerStyle={styles.rows}
        />
        <FooterGradient style={styles.footer}>
          <Button tx="common.done" onPress={done} />
        </FooterGradient>
      </Screen>
    )
  }),
)

const FriendRow = observer(function FriendRow({ item, isChosen, onPress }: PickerRowProps<Friend>) {
  const { userStatusStore } = useStores()
  return (
    <UserItem
      item={item}
      showStatus
      isOnline={userStatusStore.getUserStatus(item.id)?.isOnline}
      buttonTx={isChosen ? 'common.inviteSent' : 'common.invite'}
      isDisabled={isChosen}
      onPressButton={onPress}
    />
  )
})

const styles = StyleSheet.create({
  welcome: { gap: spacing[2], paddingHorizontal: spacing[5], paddingVertical: spacing[4] },
  list: { flex: 1 },
  rows: { paddingHorizontal: spacing[4], paddingBottom: spacing[5] },
  footer: { paddingHorizontal: spacing[5] },
})
