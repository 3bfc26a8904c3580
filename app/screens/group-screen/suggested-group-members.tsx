import { Button } from 'app/components/legacy/button'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Text } from 'app/design-system/components/atoms/text'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import type { Group } from 'app/models/group-store/group'
import type { GroupMember } from 'app/models/group-store/group-members'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

/** Suggests friends to invite while the user is the only member. */
export const SuggestedGroupMembers = observer(function SuggestedGroupMembers({ group }: { group: Group }) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {group.suggestedMembersArr.map((person) => (
        <SuggestionCard key={person.user_id} group={group} person={person} />
      ))}
    </ScrollView>
  )
})

const SuggestionCard = observer(function SuggestionCard({ group, person }: { group: Group; person: GroupMember }) {
  const { user_id, username, profilePicUrl } = person
  const [isSent, setIsSent] = useState(false)
  const isInvited = isSent || group.isInvited(user_id)
  const { run } = useTask()
  const invite = async () => {
    setIsSent(true)
    setIsSent(await run(() => group.sendGroupInvites([user_id])))
  }
  return (
    <View style={styles.card}>
      <UserAvatar source={profilePicUrl} username={username} size={80} borderColor={palette.lightGrey} />
      <Text text={username} fontPreset="SMALL_BOLD" numberOfLines={1} style={styles.name} />
      <Button
        tx={isInvited ? 'common.inviteSent' : 'common.invite'}
        disabled={isInvited}
        onPress={() => void invite()}
        style={styles.invite}
      />
      <IconButton
        icon="x"
        size={10}
        hitSlop={10}
        accessibilityLabel={translate('groupScreen.dismissSuggestion', { username })}
        onPress={() => group.removeGroupSuggestedMember(user_id)}
        containerStyle={styles.dismiss}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  row: { gap: moderateScale(10), paddingHorizontal: moderateScale(20) },
  card: { width: moderateScale(120), alignItems: 'center', gap: moderateScale(8), paddingVertical: moderateScale(8) },
  name: { maxWidth: '100%' },
  invite: { alignSelf: 'stretch', height: moderateScale(32), borderRadius: moderateScale(8) },
  dismiss: { position: 'absolute', top: 0, right: 0, padding: moderateScale(6) },
})
