import { Button } from 'app/design-system/components/atoms/button'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { goToDMScreen, goToUserProfileEditScreen } from 'app/go-to'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { FriendRequestButton } from './friend-request-button'
import { InviteMenu } from './invite-menu'
import type { ShownPerson } from './use-shown-person'

/** Buttons to edit one's own profile, or to befriend, invite and message another user. */
export const ProfileActions = observer(function ProfileActions({ person }: { person: ShownPerson }) {
  const page = useParentScreenModel('UserProfile')
  const { directMessageStore, friendsStore, userStore } = useStores()
  const menu = useSheetRef()
  const { key, userId, userProfile } = page

  if (page.isMyUserProfile)
    return (
      <Button
        tx="common.edit"
        theme="secondary_grey"
        preset="cta_medium"
        onPress={() => goToUserProfileEditScreen(null, { userProfileScreenKey: key })}
      />
    )
  if (userProfile?.userSettings?.blocked)
    return (
      <Button tx="userProfile.blocked" theme="secondary_grey" preset="cta_medium" disabled dimWhenDisabled={false} />
    )

  const goToDM = () => {
    const context = directMessageStore.getContextForUsers([userId, userStore.id ?? ''])
    if (context) goToDMScreen(null, { dmContextId: context.id })
    else {
      const { username, profilePicUrl } = person
      const other = {
        user_id: userId,
        username: username ?? '',
        profilePicUrl: profilePicUrl ?? '',
        verified: page.isProfileVerified,
      }
      goToDMScreen(null, { dmContextId: null, newDMUsers: [other] })
    }
  }
  return (
    <View style={styles.row}>
      {friendsStore.areFriends(userId) ? (
        <Button
          tx="userProfile.invite"
          theme="primary_light_blue"
          preset="cta_medium"
          onPress={() => menu.current?.present()}
          style={styles.main}
        />
      ) : (
        <FriendRequestButton style={styles.main} />
      )}
      <Button
        tx="directMessageScreen.message"
        theme="secondary_blue"
        preset="cta_small"
        onPress={goToDM}
        style={styles.message}
      />
      <InviteMenu sheetRef={menu} userId={userId} />
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(10) },
  main: { flexGrow: 100, flexShrink: 1, minWidth: 0 },
  /** Fills a line of its own, where the two buttons don't fit into one. */
  message: { flexGrow: 1 },
})
