import { UserInfoBar } from 'app/components/user-info-bar'
import { Avatar, onlineStatusOf } from 'app/design-system/components/atoms/avatar'
import { TextWithEntities } from 'app/design-system/components/atoms/text-with-entities'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { ProfileActions } from './profile-actions'
import { AVATAR_SIZE, styles } from './profile-details.styles'
import type { ShownPerson } from './use-shown-person'

interface ProfileDetailsProps {
  person: ShownPerson
  setBadgesDetailVisible: (isVisible: boolean) => void
}

/** A user's picture, name, status, badges and bio, above the tabs of their page. */
export const ProfileDetails = observer(function ProfileDetails({
  person,
  setBadgesDetailVisible,
}: ProfileDetailsProps) {
  const page = useParentScreenModel('UserProfile')
  const { contentStore, userStatusStore } = useStores()
  const { userProfile } = page
  const status = userStatusStore.getUserStatus(page.userId)
  const isOpen = !userProfile?.private
  return (
    <View style={styles.details}>
      <View style={styles.person}>
        <Avatar
          source={person.profilePicUrl}
          altString={person.username}
          size={AVATAR_SIZE}
          onlineStatus={onlineStatusOf(status?.isOnline ?? false)}
          onlineIndicatorSize={AVATAR_SIZE / 5}
        />
        <UserInfoBar
          theme="dark"
          userName={person.username}
          verified={page.isProfileVerified}
          showOnlineStatus={isOpen}
          isOnline={status?.isOnline}
          userStatus={status?.status_message}
          badges={isOpen ? page.orderedBadges : []}
          displayLoadingState
          onBadgesPress={() => setBadgesDetailVisible(true)}
          style={styles.info}
        />
      </View>
      {userProfile?.about_text ? (
        <TextWithEntities
          textWithEntities={contentStore.makeTextWithEntities({ text: userProfile.about_text, entities: [] })}
          fontPreset="SMALL_BOOK"
        />
      ) : null}
      <ProfileActions person={person} />
    </View>
  )
})
