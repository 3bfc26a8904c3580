import { Button, type ButtonTheme } from 'app/design-system/components/atoms/button'
import type { useTask } from 'app/dialogs/use-task'
import { type TxKey, translate } from 'app/i18n/translate'
import type { RecommendedUser } from 'app/models/discover-store/recommended'
import { untilShown } from 'app/models/friends-store/until-shown'
import { useStores } from 'app/models/root-store/root-store-context'
import { announce } from 'app/platform/accessibility/announce'
import { observer } from 'mobx-react-lite'

type Relation = 'stranger' | 'sent' | 'received' | 'unfollowed' | 'following'

const looks: Record<Relation, { tx: TxKey; theme: ButtonTheme }> = {
  stranger: { tx: 'common.add', theme: 'primary_light_blue' },
  sent: { tx: 'common.requested', theme: 'primary_grey' },
  received: { tx: 'common.accept', theme: 'primary_light_blue' },
  unfollowed: { tx: 'common.follow', theme: 'primary_light_blue' },
  following: { tx: 'common.following', theme: 'primary_grey' },
}

/** Sends, cancels or accepts a friend request. Users who take no requests can be followed instead. */
export const RelationButton = observer(function RelationButton({
  user: { user_id, username, canAdd },
  task,
}: {
  user: RecommendedUser
  task: ReturnType<typeof useTask>
}) {
  const { friendsStore } = useStores()
  const userId = user_id ?? ''
  const getRelation = (): Relation => {
    const request = friendsStore.getFriendRequest(userId)
    if (request) return request.sentByCurrentUser ? 'sent' : 'received'
    if (canAdd) return 'stranger'
    return friendsStore.doesFollowUser(userId) ? 'following' : 'unfollowed'
  }
  const relation = getRelation()
  const requestId = friendsStore.getFriendRequest(userId)?.id ?? ''
  const send = {
    stranger: () => friendsStore._sendFriendRequests([userId], { source: 'discover-recommended' }),
    sent: () => friendsStore.removeFriendRequest(requestId),
    received: () => friendsStore.acceptFriendRequest(requestId),
    unfollowed: () => friendsStore.followUser(userId, { source: 'discover-recommended-user' }),
    following: () => friendsStore.unfollowUser(userId),
  }
  const press = () =>
    task.run(async () => {
      const result = await send[relation]()
      if (result.kind === 'ok') {
        await untilShown(() => getRelation() !== relation)
        announce(`${translate(looks[getRelation()].tx)} ${username}`)
      }
      return result
    })

  return (
    <Button
      {...looks[relation]}
      preset="cta_small"
      loading={task.isBusy}
      accessibilityLabel={`${translate(looks[relation].tx)} ${username}`}
      onPress={() => void press()}
    />
  )
})
