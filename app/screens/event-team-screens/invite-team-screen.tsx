import { usePicker } from 'app/components/picker'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { Button } from 'app/design-system/components/atoms/button'
import { FlatList } from 'app/design-system/components/atoms/flat-list'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow } from 'app/design-system/components/molecules/rows'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { getSnapshot } from 'mobx-state-tree'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NotFoundScreen } from '../not-found-screen'
import { FriendRow } from './friend-row'
import { TeamTerms } from './team-terms'
import { useTeamInvitations } from './use-team-invitations'

/** Invites friends to the user's team, or to a new one, which is created here. */
export const InviteTeamScreen = observer(function InviteTeamScreen({
  route,
  navigation,
}: ScreenProps<'inviteTeamScreen'>) {
  const { eventId, teamId, doneNavigationScreen, doneNavigationParams, teamCreatedCallbackId } = route.params
  const stores = useStores()
  const { callbackStore, eventStore } = stores
  const { bottom } = useSafeAreaInsets()
  const event = eventStore.getEvent(eventId)
  const known = event ? getSnapshot(event.inviteableFriends) : []
  const friends = sortFriends(
    known.map((friend) => ({ ...friend, id: friend.user_id })),
    stores,
  )
  const { chosen, isChosen, toggle } = usePicker()
  const [hasAgreed, setHasAgreed] = useState(false)
  const { isBusy, submit } = useTeamInvitations(route.params)

  const load = async () => {
    const found = eventStore.getEvent(eventId) ? undefined : await eventStore.fetchEvent(eventId)
    return eventStore.getEvent(eventId)?.fetchEventTeamFriendsToInvite(teamId) ?? found
  }
  const { isGone, state, reload } = useLoad(load)

  const finish = async () => {
    const isDone = await submit(chosen.map(({ id }) => id))
    if (!isDone || !navigation.isFocused()) return // users who have left the page must stay where they are
    if (teamCreatedCallbackId) callbackStore.setCallback(teamCreatedCallbackId)
    if (!doneNavigationScreen) return navigation.goBack()
    const params = { eventId, ...(teamId && { teamId }), ...doneNavigationParams }
    navigation.navigate(doneNavigationScreen as 'joinTeamScreen', params, { pop: true, merge: true })
  }

  if (isGone) return <NotFoundScreen />
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.white}>
      <NavigationBar
        leftPreset="back_button"
        backgroundColor="white"
        {...(teamId ? { titleText: event?.getTeamById(teamId)?.name } : { titleTx: 'eventTeamCreation.createTeam' })}
      />
      <HeaderRow titleTx="eventTeamCreation.inviteFriends" containerStyle={styles.header} />
      {friends.length ? (
        <FlatList
          data={friends}
          keyExtractor={({ id }, at) => `${id} ${at}`}
          renderItem={({ item }) => (
            <FriendRow friend={item} isSelected={isChosen(item)} onPress={() => !isBusy && toggle({ id: item.id })} />
          )}
          showEdgeGradient
          containerStyle={styles.list}
        />
      ) : (
        <ListState state={state} onRetry={reload} tx="common.listIsEmpty" />
      )}
      {teamId ? null : (
        <TeamTerms checked={hasAgreed} handleTouches={!isBusy} onChange={setHasAgreed} containerStyle={styles.terms} />
      )}
      <Button
        tx={teamId ? 'common.sendInvites' : 'eventTeamCreation.createAndJoin'}
        preset="round_small"
        disabled={teamId ? !chosen.length : !hasAgreed}
        loading={isBusy}
        onPress={() => void finish()}
        style={[styles.button, { marginBottom: bottom + moderateScale(20) }]}
      />
    </Screen>
  )
})

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: palette.passiveGrey },
  list: { flex: 1 },
  terms: { paddingVertical: moderateScale(14) },
  button: { alignSelf: 'center', marginTop: moderateScale(10) },
})
