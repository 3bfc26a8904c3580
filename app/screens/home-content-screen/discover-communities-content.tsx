import { Loader } from 'app/design-system/components/atoms/loader'
import { Markdown } from 'app/design-system/components/atoms/markdown'
import { useStores } from 'app/models/root-store/root-store-context'
import { color } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { Fragment, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommunityItem } from './community-item'

/** The tile's text and the communities that it suggests. */
export const DiscoverCommunitiesContent = observer(function DiscoverCommunitiesContent() {
  const { contentStore, communityStore, userStore } = useStores()
  const [isLoading, setIsLoading] = useState(true)

  useEffect(() => {
    const load = async () => {
      const { community_ids, game_id } = contentStore.currentTile ?? {}
      if (community_ids) await contentStore.fetchTileCommunities(community_ids.slice())
      else if (game_id) await communityStore.fetchGameCommunities(game_id)
      await communityStore.fetchUserCommunities(userStore.id)
      setIsLoading(false)
    }
    void load()
  }, [contentStore, communityStore, userStore])

  const { tileCommunities } = contentStore
  const communities = tileCommunities.length ? tileCommunities : communityStore.gameCommunities
  return (
    <>
      <Markdown text={contentStore.currentTile?.content ?? ''} />
      {isLoading && !communities.length ? (
        <Loader size={40} containerStyle={styles.loader} />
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
  loader: { alignItems: 'center', padding: 20 },
  separator: { width: '55%', height: StyleSheet.hairlineWidth, alignSelf: 'flex-end', backgroundColor: color.line },
})
