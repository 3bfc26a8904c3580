import { Button } from 'app/components/legacy/button'
import { Image } from 'app/design-system/components/atoms/image'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { goToJoinCommunity } from 'app/go-to'
import type { CommunityScreen } from 'app/models/community-store/community-screen'
import { PICTURE_WIDTH, SCREEN_WIDTH } from 'app/platform/constants'
import { spacing } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { ActionButtons } from './action-buttons'
import type { CommunityAccess } from './get-access'
import { LockNotice } from './lock-notice'
import { PictureRow } from './picture-row'

interface CommunityHeaderProps {
  page: CommunityScreen
  access: CommunityAccess
  openLiveNowMenu: () => void
  setTopContentHeight: (height: number) => void
}

/** The community's pictures and name, with a button to join or, for members, its links. */
export const CommunityHeader = observer(function CommunityHeader({
  page,
  access,
  openLiveNowMenu,
  setTopContentHeight,
}: CommunityHeaderProps) {
  const { communityId, community, actionButtons, achievements } = page
  const { isFollower, isBanned, isDeactivated } = access
  const banner = community?.banner_img_url
  return (
    <View style={styles.header} onLayout={({ nativeEvent }) => setTopContentHeight(nativeEvent.layout.height)}>
      {banner ? (
        <Image source={{ uri: banner }} optimizationParams={{ width: PICTURE_WIDTH }} style={styles.banner} />
      ) : null}
      <View style={[styles.identity, banner ? styles.overlapping : null]}>
        <PictureRow
          picture={community?.img_url}
          name={community?.name}
          achievements={achievements.map(({ img_url }) => img_url)}
        />
        <View style={styles.name}>
          <VerifiedText
            text={community?.name}
            verified={Boolean(community)}
            centered
            numberOfLines={2}
            fontPreset="CALLOUT_BOLD"
            textAlign="center"
          />
        </View>
        {!community || isDeactivated || isBanned ? null : isFollower ? (
          <ActionButtons {...{ actionButtons, openLiveNowMenu }} />
        ) : (
          <Button
            tx={access.isExclusive ? 'community.enterCode' : 'community.joinCommunity'}
            onPress={() => goToJoinCommunity(null, { communityId, source: 'community-screen' })}
            style={styles.join}
          />
        )}
      </View>
      <LockNotice {...{ community, access }} />
    </View>
  )
})

const styles = StyleSheet.create({
  header: { width: '100%', alignItems: 'center', backgroundColor: palette.white },
  banner: { width: '100%', height: 140 },
  identity: { width: '100%', alignItems: 'center', paddingBottom: spacing[2] },
  overlapping: { marginTop: -spacing[6] },
  name: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    marginVertical: moderateScale(10),
    marginHorizontal: moderateScale(20),
  },
  join: { minWidth: SCREEN_WIDTH / 2, height: 32, borderRadius: 7 },
})
