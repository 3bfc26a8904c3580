import { useNavigation } from '@react-navigation/native'
import { EventAvatar, UserAvatar } from 'app/design-system/components/atoms/avatar'
import { UserSocialIconButton } from 'app/design-system/components/atoms/icon-button/user-social-icon-button'
import { Text } from 'app/design-system/components/atoms/text'
import { TextWithLinks } from 'app/design-system/components/atoms/text-with-links'
import { Panel } from 'app/design-system/components/molecules/panel'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { goToMutualFriendsScreen, goToProfileScreen } from 'app/go-to'
import { translate, translatePlural } from 'app/i18n/translate'
import type { DiscoverStore } from 'app/models/discover-store/discover-store'
import type { SearchCommunity, SearchEvent, SearchUser } from 'app/models/discover-store/search'
import { useStores } from 'app/models/root-store/root-store-context'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import type { SearchKind } from './discover-screen-context'
import { formatDays } from './format-days'
import { type FoundType, openFound } from './open-found'

const SIZE = 42
const SOURCE = 'discover-search'

/** Opens a result, and adds it to the search history. */
function useOpenResult(object_type: FoundType) {
  const { discoverStore } = useStores()
  const navigation = useNavigation()
  return (object_id: string) => {
    trackHeapEvent({ name: 'discover-search-made', payload: { object_type } })
    void discoverStore.postUserSearchHistory({ object_type, object_id })
    openFound(navigation, object_type, object_id)
  }
}

const SearchResultUser = observer(function SearchResultUser({ user }: { user: SearchUser }) {
  const open = useOpenResult('user')
  const { username, profilePicUrl, verified } = user
  return (
    <Panel
      leftComponent={<UserAvatar size={SIZE} source={profilePicUrl} username={username} />}
      middleComponent={
        <View style={styles.middle}>
          <VerifiedText
            text={username}
            verified={Boolean(verified)}
            fontPreset="CALLOUT_BOOK"
            containerStyle={styles.name}
          />
          <MutualFriends user={user} />
        </View>
      }
      rightComponent={<UserSocialIconButton user={user} followUserSource={SOURCE} friendRequestSentSource={SOURCE} />}
      accessibilityLabel={username ?? ''}
      onPress={() => {
        if (!user.loading) open(user.id ?? '')
      }}
    />
  )
})

/** "Friend of kilo and 4 others" */
function MutualFriends({ user: { mutualFriends } }: { user: SearchUser }) {
  const navigation = useNavigation()
  const [first, second, ...others] = mutualFriends ?? []
  if (!first) return null
  const linkTo = ({ id, username }: typeof first) => ({
    text: username,
    onPress: () => goToProfileScreen(navigation, { userId: id ?? '' }),
  })
  const showAll = () =>
    goToMutualFriendsScreen(navigation, {
      mutualFriends: (mutualFriends ?? []).map(({ id, username, profilePicUrl }) => ({
        id: id ?? '',
        username: username ?? '',
        profilePicUrl: profilePicUrl ?? '',
        verified: false,
      })),
    })
  const rest = others.length
    ? [
        ` ${translate('common.and')} `,
        { text: translate('discoverScreen.othersCount', { count: others.length + 1 }), onPress: showAll },
      ]
    : second
      ? [', ', linkTo(second)]
      : []
  return (
    <TextWithLinks
      fontPreset="SUBBODY_BOOK"
      color="lightGrey"
      sections={[translate('discoverScreen.friendOf'), linkTo(first), ...rest]}
    />
  )
}

const SearchResultEvent = observer(function SearchResultEvent({ event }: { event: SearchEvent }) {
  const open = useOpenResult('event')
  return (
    <Panel
      leftComponent={<EventAvatar size={SIZE} />}
      titleText={event.name}
      subTitleText={[formatDays(event), event.gameName].filter(Boolean).join('\n')}
      subTitleNumberOfLines={0}
      onPress={() => open(event.id)}
    />
  )
})

const SearchResultCommunity = observer(function SearchResultCommunity({ community }: { community: SearchCommunity }) {
  const open = useOpenResult('community')
  const { id, name, img_url, friendCount } = community
  return (
    <Panel
      leftComponent={<EventAvatar size={SIZE} source={img_url} />}
      middleComponent={
        <View style={styles.middle}>
          <VerifiedText text={name} verified fontPreset="CALLOUT_BOOK" numberOfLines={2} containerStyle={styles.name} />
          {friendCount ? (
            <Text
              text={translatePlural('discoverScreen.friendCount', { count: friendCount })}
              fontPreset="SUBBODY_BOOK"
              color="lightGrey"
            />
          ) : null}
        </View>
      }
      onPress={() => open(id)}
    />
  )
})

/** Kinds of results shown as rows. Posts are shown as in feeds. */
export type RowKind = Exclude<SearchKind, 'MEDIA'>

type Found = SearchUser | SearchEvent | SearchCommunity

export const foundIn = (searches: DiscoverStore['searches'], kind: RowKind): Found[] => [...searches[kind].found]

export function ResultRow({ item }: { item: Found }) {
  if ('username' in item) return <SearchResultUser user={item} />
  return 'gameName' in item ? <SearchResultEvent event={item} /> : <SearchResultCommunity community={item} />
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  name: { flexGrow: 0, flexBasis: 'auto' },
})
