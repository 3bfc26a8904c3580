import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { UserAvatar } from '../../atoms/avatar'
import { styles, USER_AVATAR_SIZE } from './bottom-tab-button.styles'

/** The user's picture, with a ring on their own profile. */
export const TabPicture = observer(function TabPicture({ isSelected }: { isSelected: boolean }) {
  const { userStore } = useStores()
  return (
    <View>
      {isSelected ? <View style={styles.ring} /> : null}
      <UserAvatar source={userStore.getProfilePictureUri} size={USER_AVATAR_SIZE} username={userStore.username ?? ''} />
    </View>
  )
})
