import { HeaderRow, TextRow } from 'app/design-system/components/molecules/rows'
import { type TxKey, translate } from 'app/i18n/translate'
import type { PostTags } from 'app/models/media-store/unsent-post'
import { useStores } from 'app/models/root-store/root-store-context'
import { SCREEN_WIDTH } from 'app/platform/constants'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'

export type TagKind = keyof PostTags

interface TagRowsProps {
  tags: PostTags
  /** The kinds to offer: posts in groups don't support all of them. */
  kinds: readonly TagKind[]
  goToTagScreen: (kind: TagKind) => void
}

const titles: Record<TagKind, TxKey> = {
  people: 'common.people',
  games: 'common.game',
  communities: 'common.community',
  events: 'common.event',
}

/** What a new post is tagged with. */
export const TagRows = observer(function TagRows({ tags, kinds, goToTagScreen }: TagRowsProps) {
  const { communityStore, eventStore, friendsStore, gameStore, userStore } = useStores()
  const userId = userStore.id ?? ''
  useEffect(() => {
    friendsStore.fetchFriendData()
    void gameStore.getGames()
    void communityStore.fetchUserCommunities(userId)
    void eventStore.fetchUserCurrentEvents(userId)
  }, [communityStore, eventStore, friendsStore, gameStore, userId])

  const nameOf: Record<TagKind, (id: string) => string | null | undefined> = {
    people: friendsStore.usernameForUserId,
    games: (id) => gameStore.games.find((game) => game.id === id)?.name,
    communities: (id) => communityStore.communityById(id)?.name,
    events: (id) => eventStore.getEvent(id)?.name,
  }
  const summarise = (kind: TagKind) => {
    const [only = '', ...others] = tags[kind]
    return others.length ? translate(`createPostScreen.${kind}Count`, { count: others.length + 1 }) : nameOf[kind](only)
  }

  return (
    <>
      <HeaderRow titleTx="common.tag" />
      {kinds.map((kind) => (
        <TextRow
          key={kind}
          titleTx={titles[kind]}
          titleFontPreset="BODY_BOOK"
          rightText={summarise(kind) ?? ''}
          rightTextStyle={styles.summary}
          rightIcon="grayCarrot"
          onPress={() => goToTagScreen(kind)}
          containerStyle={styles.row}
        />
      ))}
    </>
  )
})

const styles = StyleSheet.create({
  row: { backgroundColor: palette.white },
  /** Shorter where its title needs the room. */
  summary: { flexShrink: 1_000_000, maxWidth: SCREEN_WIDTH / 2, textAlign: 'right', color: palette.grey },
})
