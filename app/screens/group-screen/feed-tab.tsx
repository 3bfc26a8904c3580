import { PostFeed } from 'app/components/post-feed'
import { WritePostButton } from 'app/components/write-post-button'
import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { goToCreatePostScreen, goToDiscoverScreen } from 'app/go-to'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { GroupLobbies } from './group-lobbies'
import { OnlineMembers } from './online-members'
import { SectionTitle } from './section-title'
import { SuggestedGroupMembers } from './suggested-group-members'

/** Lobbies and members to play with, then the group's posts. */
export const FeedTab = observer(function FeedTab() {
  const page = useParentScreenModel('Group')
  const { groupId, groupFeedPaginationInfo: pages } = page
  const group = useStores().groupStore.getGroup(groupId)
  const refresh = () => {
    void group?.getGroupLobbies()
    return page.refreshGroupActivityFeed()
  }
  return (
    <>
      <PostFeed
        shownIn={{}}
        feedData={page.groupFeed}
        topContent={<FeedHead groupId={groupId} />}
        fetchFeedContent={() => page.fetchGroupActivityFeed()}
        refreshFeedContent={refresh}
        isLoading={pages.isLoading ?? false}
        isRefreshing={pages.isRefreshing ?? false}
        hasFailed={pages.hasFailed}
        isEndOfFeed={pages.isEndOfFeed ?? false}
        emptyComponent={<EmptyFeed />}
        contentContainerStyle={styles.list}
      />
      {group?.hasPermission('post_to_group') ? (
        <WritePostButton onPress={() => goToCreatePostScreen(null, { entryPoint: 'group', groupId })} />
      ) : null}
    </>
  )
})

const FeedHead = observer(function FeedHead({ groupId }: { groupId: string }) {
  const { friendsStore, groupStore } = useStores()
  const group = groupStore.getGroup(groupId)
  if (!group) return null
  const isAlone = group.info?.membersCount === 1
  return (
    <>
      {isAlone && friendsStore.hasFriends && group.suggestedMembersArr.length ? (
        <>
          <SectionTitle tx="groupScreen.suggestedMembers" />
          <SuggestedGroupMembers group={group} />
        </>
      ) : null}
      <GroupLobbies group={group} />
      {isAlone ? null : (
        <>
          <SectionTitle tx="groupScreen.onlineMembers" />
          <OnlineMembers group={group} />
        </>
      )}
      <SectionTitle tx="groupScreen.activity" />
    </>
  )
})

const EmptyFeed = observer(function EmptyFeed() {
  const { hasFriends } = useStores().friendsStore
  return (
    <View style={styles.empty}>
      <Text
        tx={hasFriends ? 'groupScreen.noGroupContent' : 'groupScreen.noGroupContentDiscover'}
        color="grey"
        textAlign="center"
      />
      {hasFriends ? null : (
        <Button
          tx="discoverScreen.discover"
          preset="cta_small"
          theme="secondary_grey"
          onPress={() => goToDiscoverScreen(null)}
        />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  list: { paddingBottom: moderateScale(90) },
  empty: { alignItems: 'center', gap: moderateScale(16), padding: moderateScale(24) },
})
