import { Text, UserAvatar } from 'app/design-system'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ConversationMember } from 'app/navigators/routes'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** Whom the first message goes to; to a stranger it is a request. */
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
  /** A minimized search has its bar there. */
  belowSearch: { paddingTop: 94 },
})
