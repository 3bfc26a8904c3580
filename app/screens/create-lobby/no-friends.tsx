import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import type { CloseSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { goToAddFriendsScreen, goToLFGScreen } from 'app/go-to'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

/** Shown if there are no friends to invite: two buttons to find some, which close the sheet. */
export const NoFriends = ({ close }: { close: CloseSheet }) => {
  return (
    <View style={styles.box}>
      <Announcement>
        <Text tx="createLobby.noFriendsToShow" fontPreset="SUBBODY_BOOK" color="darkGrey" textAlign="center" />
      </Announcement>
      <Button tx="inviteFriends.addFriends" preset="cta_small" onPress={() => close(() => goToAddFriendsScreen())} />
      <Button
        tx="lookingForGroupScreen.findPlayers"
        preset="cta_small"
        theme="secondary"
        onPress={() => close(() => goToLFGScreen())}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: moderateScale(12), padding: moderateScale(30) },
})
