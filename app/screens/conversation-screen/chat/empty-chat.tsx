import { Text, UserAvatar } from 'app/design-system'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** What a conversation shows before its first message: only groups have something to say. */
export const EmptyChat = observer(function EmptyChat({ dmContextId }: { dmContextId: string }) {
  const { directMessageStore } = useStores()
  const context = directMessageStore.getContext(dmContextId)
  if (!context || context.isJoiningDM || context.context !== 'groups') return null
  return <GroupEmptyChat groupId={context.object_id ?? ''} />
})

const GroupEmptyChat = observer(function GroupEmptyChat({ groupId }: { groupId: string }) {
  const { groupStore } = useStores()
  const group = groupStore.getGroup(groupId)
  if (!group) return null
  return (
    <View style={styles.box}>
      <UserAvatar source={group.img_url} username={group.name} size={100} />
      <Text text={group.name} fontPreset="HEADING_BOLD" />
      <Text tx="directMessageScreen.groupEmptyMessage" fontPreset="SUBBODY_BOLD" style={styles.words} />
    </View>
  )
})

const styles = StyleSheet.create({
  box: { alignItems: 'flex-start', gap: moderateScale(12), padding: moderateScale(24) },
  words: { maxWidth: '75%' },
})
