import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import type { CloseSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { goToAddFriendsScreen, goToLFGScreen } from 'app/navigators/go-to'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

/** In place of friends to invite: the ways to find some. Both leave the sheet. */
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
