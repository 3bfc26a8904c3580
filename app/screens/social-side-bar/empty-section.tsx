import { Button } from 'app/design-system/components/atoms/button'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'
import communitiesEmpty from './assets/communities-empty.png'
import friendsEmpty from './assets/friends-empty.png'
import groupsEmpty from './assets/groups-empty.png'

const sections = {
  FRIENDS: {
    picture: friendsEmpty,
    titleTx: 'socialSideBar.friendsEmptyTitle',
    subtitleTx: 'socialSideBar.friendsEmptySubtitle',
    buttonTx: 'socialSideBar.friendsEmptyButton',
  },
  COMMUNITIES: {
    picture: communitiesEmpty,
    titleTx: 'socialSideBar.communitiesEmptyTitle',
    subtitleTx: 'socialSideBar.communitiesEmptySubtitle',
    buttonTx: 'socialSideBar.communitiesEmptyButton',
  },
  GROUPS: {
    picture: groupsEmpty,
    titleTx: 'socialSideBar.groupsEmptyTitle',
    subtitleTx: 'socialSideBar.groupsEmptySubtitle',
    buttonTx: 'socialSideBar.groupsEmptyButton',
  },
} as const

interface SocialSidebarEmptySectionProps {
  section: keyof typeof sections
  buttonOnPress: () => void
}

export const SocialSidebarEmptySection = ({ section, buttonOnPress }: SocialSidebarEmptySectionProps) => {
  const { picture, titleTx, subtitleTx, buttonTx } = sections[section]
  return (
    <View style={styles.box}>
      <Image source={picture} style={styles.picture} />
      <Text tx={titleTx} fontPreset="BODY_MEDIUM" color="tolvaBlue" textAlign="center" />
      <Text tx={subtitleTx} fontPreset="SUBBODY_BOOK" color="darkGrey" textAlign="center" />
      <Button
        preset="cta_medium"
        theme="primary"
        tx={buttonTx}
        hitSlop={20}
        onPress={buttonOnPress}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', padding: moderateScale(20) },
  picture: { width: moderateScale(64), height: moderateScale(64), marginBottom: moderateScale(10) },
  button: { marginTop: moderateScale(14) },
})
