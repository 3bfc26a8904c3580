import { useNavigation } from '@react-navigation/native'
import { Button } from 'app/components/legacy/button'
import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { goToCommunityScreen, goToJoinCommunity } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { Community } from 'app/models/community-store/community'
import { useStores } from 'app/models/root-store/root-store-context'
import { IS_IOS } from 'app/platform/constants'
import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { formatNumber } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** A suggested community, to open or to join. */
export const CommunityItem = observer(function CommunityItem({ item }: { item: Community }) {
  const { navigationStore } = useStores()
  const navigation = useNavigation()
  const { id, isUserMember } = item

  /** On iOS this page is a sheet that would cover the next one; Home opens it again on return. */
  const leaveFor = (open: () => void) => {
    if (IS_IOS) {
      navigationStore.setIsModalTransitioning(true)
      navigation.goBack()
    }
    setTimeout(() => {
      open()
      navigationStore.setIsModalTransitioning(false)
    }, 150)
  }
  const join = () =>
    leaveFor(() =>
      goToJoinCommunity(undefined, {
        communityId: id,
        afterAcceptScreen: 'homeContentScreen',
        source: 'home-screen-item',
      }),
    )

  return (
    <PressableOpacity
      onPress={() => leaveFor(() => goToCommunityScreen(undefined, { communityId: id }))}
      style={styles.row}
    >
      <View style={styles.left}>
        <Image source={item.img_url} resizeMode="cover" style={styles.picture} />
        <Button
          preset="transparent"
          tx={isUserMember ? 'discoverCommunities.member' : 'discoverCommunities.join'}
          disabled={isUserMember}
          onPress={join}
          style={[styles.button, isUserMember && styles.member]}
          textStyle={isUserMember ? styles.memberText : undefined}
        />
      </View>
      <View style={styles.right}>
        <Text text={item.name} fontPreset="BODY_BOLD" />
        <Text
          text={`${formatNumber(item.userCount ?? 0)} ${translate('discoverCommunities.members')}`}
          fontPreset="SMALL_BOOK"
          color="darkGrey"
        />
        <Text text={item.description} fontPreset="SUBBODY_BOOK" numberOfLines={4} />
      </View>
    </PressableOpacity>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  left: { width: '35%', height: 150, alignItems: 'center', justifyContent: 'center', gap: 8 },
  right: { width: '65%', gap: 4, paddingVertical: 10, paddingLeft: 8 },
  picture: circle(moderateScale(92)),
  button: { width: 92, height: 30 },
  member: { borderColor: palette.tolvaBlue },
  memberText: { color: palette.tolvaBlue },
})
