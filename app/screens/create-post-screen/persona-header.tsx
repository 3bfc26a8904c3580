import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { translate } from 'app/i18n/translate'
import type { Community } from 'app/models/community-store/community'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

interface PersonaHeaderProps {
  /** Without it the user posts as themself. */
  communityPersona?: Community
  dropdownOnPress: () => void
  hideDropdown?: boolean
}

/** Shows as whom the user posts. Users who may post for a community can change it. */
export const PersonaHeader = observer(function PersonaHeader({
  communityPersona: community,
  dropdownOnPress,
  hideDropdown = false,
}: PersonaHeaderProps) {
  const { communityStore, userStore } = useStores()
  const hasChoice = !hideDropdown && communityStore.communitiesWithPermission('post_for_community').length > 0
  const name = community ? community.name : userStore.username
  const portrait = (
    <UserAvatar size={34} source={community ? community.img_url : userStore.getProfilePictureUri} username={name} />
  )
  return (
    <View style={styles.header}>
      {hasChoice ? (
        <PressableOpacity
          onPress={dropdownOnPress}
          hitSlop={10}
          accessibilityLabel={translate('createPostScreen.createAPostAs')}
          style={styles.persona}
        >
          <Icon icon="downCarrot" size={10} color="grey" />
          {portrait}
        </PressableOpacity>
      ) : (
        portrait
      )}
      <View style={styles.name}>
        <VerifiedText
          text={name}
          verified={community ? true : Boolean(userStore.verified)}
          fontPreset="BODY_MEDIUM"
          numberOfLines={community ? 2 : 1}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: moderateScale(20) },
  persona: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, flexDirection: 'row' },
})
