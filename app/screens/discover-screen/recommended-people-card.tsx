import { useNavigation } from '@react-navigation/native'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Photo } from 'app/design-system/components/atoms/image'
import { Loader } from 'app/design-system/components/atoms/loader'
import { Text } from 'app/design-system/components/atoms/text'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { useTask } from 'app/dialogs/use-task'
import { goToProfileScreen } from 'app/go-to'
import { translate, translatePlural } from 'app/i18n/translate'
import type { RecommendedUser } from 'app/models/discover-store/recommended'
import { useStores } from 'app/models/root-store/root-store-context'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { Pressable } from 'app/platform/touch/pressable'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { styles } from './recommended-people-card.styles'
import { RelationButton } from './relation-button'

const BADGE_WIDTH = 40

export const RecommendedPeopleCard = observer(function RecommendedPeopleCard({ user }: { user: RecommendedUser }) {
  const { discoverStore } = useStores()
  const navigation = useNavigation()
  const changing = useTask()
  const hiding = useTask()
  const { username, img_url, bio, badgeImgUrls, mutualFriendCount } = user
  const userId = user.user_id ?? ''

  const open = () => {
    trackHeapEvent('discover-recommended-user-tapped')
    if (!changing.isBusy && !hiding.isBusy)
      goToProfileScreen(navigation, { userId, username, profilePicUrl: img_url ?? undefined })
  }
  const hide = () =>
    hiding.run(async () => {
      const result = await discoverStore.hideRecommendedUser(userId)
      if (result.kind === 'ok') user.setRemoved()
      return result
    })

  return (
    // The name is its button for screen readers.
    <Pressable accessible={false} focusable={false} onPress={open} style={styles.card} testID="Discover.Person">
      <UserAvatar source={img_url} username={username} size={72} />
      <VerifiedText
        text={username}
        verified={user.verified}
        centered
        fontPreset="SUBBODY_BOLD"
        onPress={open}
        containerStyle={styles.name}
      />
      <View style={styles.bio}>
        <Text
          {...(bio ? { text: bio } : { tx: 'discoverScreen.noBio' })}
          fontPreset="SMALL_BOOK"
          color={bio ? 'black' : 'lightGrey'}
          numberOfLines={2}
          textAlign="center"
        />
      </View>
      <View style={styles.badges}>
        {badgeImgUrls.length ? (
          badgeImgUrls.map((url, place) => (
            <Photo key={place} source={url} optimizationParams={{ width: BADGE_WIDTH }} style={styles.badge} />
          ))
        ) : (
          <Text tx="discoverScreen.noBadges" fontPreset="TINY_BOOK" color="lightGrey" numberOfLines={1} />
        )}
      </View>
      <RelationButton user={user} task={changing} />
      <Text
        text={translatePlural('discoverScreen.mutualFriend', { count: mutualFriendCount })}
        fontPreset="TINY_BOOK"
        color="grey"
        textAlign="center"
      />
      <IconButton
        icon="loneX"
        size={8}
        color="grey"
        hitSlop={20}
        accessibilityLabel={`${translate('common.dismiss')} ${username}`}
        onPress={() => void hide()}
        containerStyle={styles.hide}
      />
      {hiding.isBusy ? <Loader size={35} containerStyle={styles.cover} /> : null}
    </Pressable>
  )
})
