import { Avatar, UserAvatar } from 'app/design-system/components/atoms/avatar'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import { useStores } from 'app/models/root-store/root-store-context'
import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { Icon } from './legacy/icon'

interface DMIconProps {
  dmContext: DirectMessageContext
  /** Diameter. */
  size?: number
}

/** The picture of a conversation: the other person's, the group's, or a disc for several people. */
export const DMIcon = observer(function DMIcon({ dmContext, size = 50 }: DMIconProps) {
  const { groupStore } = useStores()
  const { context, object_id, name, users, otherUsers } = dmContext
  if (context === 'groups') {
    const group = groupStore.getGroup(object_id ?? '')
    return <Avatar size={size} source={group?.img_url} altString={group?.name} altIcon="people" />
  }
  if (context === 'event-teams') return <Avatar size={size} altString={name} altIcon="people" />

  const [other] = otherUsers
  if (context === 'users' && users.size === 2 && other)
    return <UserAvatar size={size} source={other.profilePicUrl} username={other.username} />
  const diameter = moderateScale(size)
  return (
    <View style={[styles.disc, circle(diameter)]}>
      <Icon icon="group" size={diameter * 0.6} color={palette.white} />
    </View>
  )
})

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.lightGrey },
})
