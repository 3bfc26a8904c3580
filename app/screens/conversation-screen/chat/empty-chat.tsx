import { Text, UserAvatar } from 'app/design-system'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

/** The placeholder before a conversation's first message. Only groups have one. */
export const EmptyChat = observer(function EmptyChat({ dmContextId }: { dmContextId: string }) {
  const { directMessageStore } = useStores()
  const context = directMessageStore.getContext(dmContextId)
  if (!context || context.isJoiningDM || context.context !== 'groups') return null
  return <GroupEmptyChat groupId={context.object_id ?? ''} />
})

const GroupEmptyChat = observer(function GroupEmptyChat({ groupId }: { groupId: string }) {
  const { groupStore } = useStores()
  const group = groupStore.getGroup(groupId)
  useEffect(() => void group?.getGroupDMContext(), [group])
  if (!group) return null
  const [community] = group.dmCommunities
  const [game] = group.dmGames
  return (
    <View style={styles.box}>
      <UserAvatar source={group.img_url} username={group.name} size={100} />
      <Text text={group.name} fontPreset="HEADING_BOLD" style={styles.name} />
      <Text tx="directMessageScreen.groupEmptyMessage" fontPreset="SUBBODY_BOLD" style={styles.words} />
      {community ? (
        <SharedRow
          tx="directMessageScreen.groupMutualCommunities"
          count={group.dmCommunities.length}
          first={community.name}
          picture={community.img_url}
        />
      ) : null}
      {game ? (
        <SharedRow
          tx="directMessageScreen.groupMutualGames"
          count={group.dmGames.length}
          first={game.name}
          picture={game.img_src}
        />
      ) : null}
    </View>
  )
})

interface SharedRowProps {
  tx: TxKey
  count: number
  /** Name of the community or game whose `picture` represents all `count` of them. */
  first: string
  picture?: string | null
}

const SharedRow = ({ tx, count, first, picture }: SharedRowProps) => (
  <View style={styles.shared}>
    <UserAvatar source={picture} username={first} size={28} />
    <Text tx={tx} txOptions={{ count }} fontPreset="SMALL_BOOK" />
  </View>
)

const styles = StyleSheet.create({
  box: { alignItems: 'flex-start', gap: moderateScale(12), padding: moderateScale(24) },
  name: { maxWidth: '100%' },
  words: { maxWidth: '75%' },
  shared: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
})
