import { Text, UserAvatar } from 'app/design-system'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ConversationMember } from 'app/navigators/routes'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** The recipient of the first message, which is a request if they are a stranger. */
export const RequestIntroduction = observer(function RequestIntroduction({ person }: { person?: ConversationMember }) {
  const { friendsStore, lfgStore } = useStores()
  if (!person) return null
  const { username, profilePicUrl } = person
  return (
    <View style={[styles.box, lfgStore.minimized && styles.belowSearch]}>
      <UserAvatar source={profilePicUrl} username={username} size={88} />
      {friendsStore.areFriends(person.user_id) ? (
        <Text text={username} fontPreset="BODY_MEDIUM" textAlign="center" />
      ) : (
        <Text
          tx="directMessageScreen.sendMessageRequestTo"
          txOptions={{ username }}
          fontPreset="SUBBODY_BOOK"
          color="grey"
          textAlign="center"
        />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: moderateScale(12), padding: moderateScale(24) },
  /** Leaves room for the bar of a minimised search for players. */
  belowSearch: { paddingTop: 94 },
})
