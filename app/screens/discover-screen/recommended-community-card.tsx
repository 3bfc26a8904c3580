import { useNavigation } from '@react-navigation/native'
import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { Button } from 'app/design-system/components/atoms/button'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { goToCommunityScreen, goToJoinCommunity } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { RecommendedCommunity } from 'app/models/discover-store/recommended'
import { useStores } from 'app/models/root-store/root-store-context'
import { PICTURE_WIDTH } from 'app/platform/constants'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { Pressable } from 'app/platform/touch/pressable'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { formatDays } from './format-days'
import { getCommunityFigures } from './get-community-figures'
import { styles } from './recommended-community-card.styles'

export const RecommendedCommunityCard = observer(function RecommendedCommunityCard({
  community,
}: {
  community: RecommendedCommunity
}) {
  const { communityStore } = useStores()
  const navigation = useNavigation()
  const { name, bio, events } = community
  const communityId = community.community_id ?? ''
  const hasJoined = communityStore.hasJoinedCommunity(communityId)
  const figures = getCommunityFigures(community)

  const open = (initialRouteName?: 'community.events') => {
    trackHeapEvent('discover-recommended-community-tapped')
    goToCommunityScreen(navigation, { communityId, initialRouteName })
  }

  return (
    // The name is its button for screen readers.
    <Pressable
      accessible={false}
      focusable={false}
      onPress={() => open()}
      style={styles.card}
      testID="Discover.Community"
    >
      <View style={styles.banner}>
        <Image
          source={community.banner_img_url}
          optimizationParams={{ width: PICTURE_WIDTH }}
          resizeMode="cover"
          style={styles.picture}
        />
        <Button
          preset="cta_small"
          tx={hasJoined ? 'common.joined' : 'common.join'}
          theme={hasJoined ? 'primary_grey' : 'primary_light_blue'}
          accessibilityLabel={`${translate(hasJoined ? 'common.joined' : 'common.join')} ${name}`}
          onPress={() => {
            if (!hasJoined) goToJoinCommunity(navigation, { communityId, source: 'discover-recommended-community' })
          }}
          style={styles.join}
        />
      </View>
      <CommunityAvatar
        source={community.img_url}
        communityName={name}
        size={72}
        borderColor={palette.white}
        borderWidth={2}
        containerStyle={styles.avatar}
      />
      <View style={styles.texts}>
        {name ? (
          <VerifiedText
            text={name}
            verified
            fontPreset="SUBBODY_BOLD"
            numberOfLines={2}
            onPress={() => open()}
            containerStyle={styles.name}
          />
        ) : null}
        {figures ? <Text text={figures} fontPreset="TINY_BOOK" color="grey" /> : null}
        <Text text={bio || '--'} fontPreset="SMALL_BOOK" color="grey" numberOfLines={4} />
        {events.length ? <Text tx="common.events" fontPreset="SMALL_MEDIUM" style={styles.events} /> : null}
        {events.map((event, place) => (
          <View key={event.event_id || place}>
            <Text text={event.name} fontPreset="SMALL_BOOK" numberOfLines={1} />
            <View style={styles.days}>
              <Icon icon="calendar" size={10} color="grey" />
              <Text text={formatDays(event)} fontPreset="TINY_BOOK" color="grey" />
            </View>
          </View>
        ))}
        {community.showMoreEvents ? (
          <TextButton
            tx="discoverScreen.moreEvents"
            accessibilityLabel={`${translate('discoverScreen.moreEvents')}, ${name}`}
            hitSlop={10}
            onPress={() => open('community.events')}
            style={styles.more}
          />
        ) : null}
      </View>
    </Pressable>
  )
})
