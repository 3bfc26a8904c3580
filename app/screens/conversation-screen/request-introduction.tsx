import { Text, UserAvatar } from 'app/design-system'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ConversationMember } from 'app/navigators/routes'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** Tells who writes to a stranger that the first message is a request. */
export const RequestIntroduction = observer(function RequestIntroduction({ person }: { person?: ConversationMember }) {
  const { friendsStore } = useStores()
  if (!person || friendsStore.areFriends(person.user_id)) return null
  const { username, profilePicUrl } = person
  return (
    <View style={styles.box}>
      <UserAvatar source={profilePicUrl} username={username} size={88} />
      <Text
        tx="directMessageScreen.sendMessageRequestTo"
        txOptions={{ username }}
        fontPreset="SUBBODY_BOOK"
        color="grey"
        textAlign="center"
      />
    </View>
  )
})

const styles = StyleSheet.create({ box: { alignItems: 'center', gap: moderateScale(12), padding: moderateScale(24) } })
