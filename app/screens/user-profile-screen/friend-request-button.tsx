import { Button, type ButtonTheme } from 'app/design-system/components/atoms/button'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { requestFailures } from 'app/dialogs/situation-alerts'
import { useTask } from 'app/dialogs/use-task'
import type { TxKey } from 'app/i18n/translate'
import { untilShown } from 'app/models/friends-store/until-shown'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { isAlive } from 'mobx-state-tree'
import type { StyleProp, ViewStyle } from 'react-native'

const source = { source: 'user-profile' }

/** The other user may have cancelled the request. */
const tellRequestFailure = (result: { kind: string }) => showFailure(result, requestFailures)

type Relation = 'received' | 'sent' | 'following' | 'verified' | 'stranger'

const looks: Record<Relation, { tx: TxKey; theme: ButtonTheme }> = {
  received: { tx: 'userProfile.respondToRequest', theme: 'primary' },
  sent: { tx: 'userProfile.friendRequestSent', theme: 'primary_grey' },
  following: { tx: 'common.unfollow', theme: 'primary_grey' },
  verified: { tx: 'common.follow', theme: 'primary' },
  stranger: { tx: 'userProfile.sendFriendRequest', theme: 'primary' },
}

/** Sends, answers or cancels a friend request, follows or unfollows, depending on how the two users are related. */
export const FriendRequestButton = observer(function FriendRequestButton({ style }: { style: StyleProp<ViewStyle> }) {
  const page = useParentScreenModel('UserProfile')
  const { friendsStore } = useStores()
  const { isBusy, run } = useTask()
  const { userId } = page

  const getRelation = (): Relation | undefined => {
    if (!isAlive(page) || page.isMyUserProfile || friendsStore.areFriends(userId)) return undefined
    const request = friendsStore.getFriendRequest(userId)
    if (request) return request.sentByCurrentUser ? 'sent' : 'received'
    if (page.isFollowing) return 'following'
    return page.isProfileVerified ? 'verified' : 'stranger'
  }
  const relation = getRelation()
  if (!relation) return null

  const change = (ask: () => Promise<{ kind: string }>, reloads = false) =>
    run(
      async () => {
        const result = await ask()
        if (result.kind !== 'ok') return result
        if (reloads && isAlive(page)) await page.getUserProfile()
        await untilShown(() => getRelation() !== relation)
        return result
      },
      relation === 'received' ? tellRequestFailure : undefined,
    )

  const requestId = friendsStore.getFriendRequest(userId)?.id ?? ''
  const username = page.userProfile?.username ?? ''
  const press: Record<Relation, () => void> = {
    received: () =>
      showGeneralAlert({
        titleTx: 'userProfile.acceptFriendRequestTitle',
        titleTxOptions: { username },
        messageTx: 'userProfile.acceptFriendRequestMessage',
        messageTxOptions: { username },
        buttons: [
          { tx: 'common.cancel', style: 'cancel' },
          { tx: 'common.accept', onPress: () => void change(() => friendsStore.acceptFriendRequest(requestId), true) },
          {
            tx: 'common.decline',
            style: 'destructive',
            onPress: () => void change(() => friendsStore.declineFriendRequest(requestId), true),
          },
        ],
      }),
    sent: () =>
      showGeneralAlert({
        titleTx: 'userProfile.cancelFriendRequest',
        messageTx: 'userProfile.cancelFriendRequestMessage',
        messageTxOptions: { username },
        buttons: [
          { tx: 'common.cancel', style: 'cancel' },
          {
            tx: 'common.yes',
            style: 'destructive',
            onPress: () => void change(() => friendsStore.removeFriendRequest(requestId), true),
          },
        ],
      }),
    following: () => void change(() => friendsStore.unfollowUser(userId)),
    verified: () => void change(() => friendsStore.followUser(userId, source)),
    stranger: () => void change(() => friendsStore.sendFriendRequests([userId], source)),
  }
  return (
    <Button
      {...looks[relation]}
      preset="cta_medium"
      loading={isBusy || !friendsStore.knowsFriends}
      onPress={press[relation]}
      style={style}
    />
  )
})
