import { FeedList } from 'app/components/feed-list'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { goToGameUsersScreen } from 'app/go-to'
import type { Group } from 'app/models/group-store/group'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { getTextScale } from 'app/platform/views/text-scale'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet } from 'react-native'
import { type PlaySession, PlaySessionCell } from './play-session-cell'
import { SectionTitle } from './section-title'

/** The group's games and play sessions. */
export const MoreTab = observer(function MoreTab() {
  const page = useParentScreenModel('Group')
  const { groupPlaySessionsPaginationInfo: pages } = page
  const group = useStores().groupStore.getGroup(page.groupId)
  return (
    <FeedList
      inCollapsibleTabView
      feedData={page.groupPlaySessionsData}
      renderItem={renderSession}
      topContent={<MoreHead group={group} />}
      fetchFeedContent={() => page.fetchGroupPlaySessions()}
      refreshFeedContent={() => page.refreshGroupPlaySessions()}
      isLoading={pages.isLoading ?? false}
      isRefreshing={pages.isRefreshing ?? false}
      hasFailed={pages.hasFailed}
      isEndOfFeed={pages.isEndOfFeed ?? false}
      emptyTx="groupScreen.noPlaySessions"
      emptyTxOptions={{ groupName: group?.name ?? '' }}
      showsVerticalScrollIndicator={false}
    />
  )
})

const renderSession = ({ item }: { item: PlaySession }) => <PlaySessionCell key={item.id} item={item} />

const MoreHead = observer(function MoreHead({ group }: { group?: Group }) {
  return (
    <>
      {group?.games.length ? (
        <>
          <SectionTitle tx="groupScreen.games" />
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.games}>
            {group.games.map(({ game_id: gameId, name: gameName, img_src, userIds: { length: memberCount } }) => (
              <PressableOpacity
                key={gameId}
                onPress={() => goToGameUsersScreen(null, { groupId: group.id, gameId, gameName })}
                style={styles.game}
              >
                <UserAvatar source={img_src} username={gameName} size={70} />
                <Text text={gameName} fontPreset="SMALL_MEDIUM" numberOfLines={2} textAlign="center" />
                <Text
                  tx={memberCount === 1 ? 'groupScreen.gameMembersSingular' : 'groupScreen.gameMembersPlural'}
                  txOptions={{ memberCount }}
                  fontPreset="SMALL_BOOK"
                  color="grey"
                  textAlign="center"
                />
              </PressableOpacity>
            ))}
          </ScrollView>
        </>
      ) : null}
      <SectionTitle tx="groupScreen.playSessions" />
    </>
  )
})

const styles = StyleSheet.create({
  games: { paddingHorizontal: moderateScale(14), paddingBottom: moderateScale(10) },
  /** "22 members" just fits. */
  game: { width: 92 * getTextScale(), alignItems: 'center', gap: moderateScale(4) },
})
