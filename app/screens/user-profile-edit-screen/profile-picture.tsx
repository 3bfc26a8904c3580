import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { useStores } from 'app/models/root-store/root-store-context'
import { SCREEN_WIDTH } from 'app/platform/constants'
import { pickRoundPicture } from 'app/services/image-picker'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

interface ProfilePictureProps {
  /** The new picture, which is uploaded when the page is saved. */
  picked: string
  onPick: (path: string) => void
}

/** The profile picture. Pressing it picks a new one. */
export const ProfilePicture = observer(function ProfilePicture({ picked, onPick }: ProfilePictureProps) {
  const { userStore } = useStores()
  return (
    <PressableOpacity onPress={() => pickRoundPicture(onPick)} style={styles.picture}>
      <UserAvatar
        size={SCREEN_WIDTH / 3}
        useModerateScale={false}
        source={picked ? { uri: picked } : userStore.getProfilePictureUri}
        username={userStore.username}
      />
      <Text
        tx={
          picked || userStore.profilePictureUrl ? 'userEditProfileScreen.changePhoto' : 'userEditProfileScreen.addPhoto'
        }
        fontPreset="BODY_BOOK"
        color="tolvaBlue"
      />
    </PressableOpacity>
  )
})

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', alignItems: 'center', gap: moderateScale(12), padding: moderateScale(20) },
})
