import { useLoad } from 'app/components/use-load'
import { Markdown } from 'app/design-system/components/atoms/markdown'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { useStores } from 'app/models/root-store/root-store-context'
import { color } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommunityItem } from './community-item'

/** The tile's text and the communities that it suggests. */
export const DiscoverCommunitiesContent = observer(function DiscoverCommunitiesContent() {
  const { contentStore, communityStore, userStore } = useStores()
  const { tileCommunities } = contentStore
  const communities = tileCommunities.length ? tileCommunities : communityStore.gameCommunities
  const { state, reload } = useLoad(async () => {
    const { community_ids, game_id } = contentStore.currentTile ?? {}
    const result = community_ids
      ? await contentStore.fetchTileCommunities(community_ids.slice())
      : game_id
        ? await communityStore.fetchGameCommunities(game_id)
        : undefined
    await communityStore.fetchUserCommunities(userStore.id)
    return result
  })

  return (
    <>
      <Markdown text={contentStore.currentTile?.content ?? ''} />
      {state !== 'done' && !communities.length ? (
        <ListState state={state} onRetry={reload} />
      ) : (
        <>
          <View style={styles.separator} />
          {communities.map((community) => (
            <Fragment key={community.id}>
              <CommunityItem item={community} />
              <View style={styles.separator} />
            </Fragment>
          ))}
        </>
      )}
    </>
  )
})

const styles = StyleSheet.create({
  separator: { width: '55%', height: StyleSheet.hairlineWidth, alignSelf: 'flex-end', backgroundColor: color.line },
})
