import { GenericMedia } from 'app/components/media'
import { Text } from 'app/design-system/components/atoms/text'
import { type HomeTile, isHomeTile } from 'app/models/content-store/home-feed'
import type { Lobby } from 'app/models/lobby-store/lobby'
import type { UserMedia } from 'app/models/records/user-media'
import { useStores } from 'app/models/root-store/root-store-context'
import { FriendActivityItem } from 'app/screens/friend-activity'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { spacing } from 'app/theme/spacing'
import { StyleSheet, View } from 'react-native'
import type { FeedSection } from './get-feed-data'
import { HomeTileItem, PatchNoteItem } from './home-tile-item'
import { LfgBeaconItem } from './lfg-beacon-item'

/** An entry of a section before the posts, the section's title, or the gap after it. */
type SectionRow = { id: string; type: string } & (
  | { section: 'title'; title: string }
  | { section: 'gap' }
  | { [Key in FeedSection['key']]: { section: Key; item: Extract<FeedSection, { key: Key }>['data'][number] } }[Exclude<
      FeedSection['key'],
      'content'
    >]
)

/** Posts are rows themselves, since wrappers would be more objects to compare. */
export type FeedRow = SectionRow | HomeTile | UserMedia

const isTitled = (key: FeedSection['key']) => key !== 'featured' && key !== 'content'

/** Rows by item. Each page of posts rebuilds the list, and rows that stay the same object aren't re-rendered. */
const known = new WeakMap<object, SectionRow>()

export const toRows = (sections: FeedSection[]): FeedRow[] =>
  sections.flatMap((section): FeedRow[] => {
    if (section.key === 'content') return section.data
    const { key, title, data } = section
    const rows = data.map((item) => {
      const row = known.get(item) ?? ({ id: `${key}-${item.id}`, type: key, section: key, item } as SectionRow)
      known.set(item, row)
      return row
    })
    const gap = { id: `${key}-gap`, type: 'gap', section: 'gap' } as const
    return isTitled(key)
      ? [{ id: `${key}-title`, type: 'title', section: 'title', title }, ...rows, gap]
      : [...rows, gap]
  })

interface RowActions {
  openLobby: (lobby: Lobby) => void
  openActionMenu: (post: UserMedia) => void
}

export function SectionItem({ row, openLobby }: { row: SectionRow; openLobby: RowActions['openLobby'] }) {
  if (row.section === 'gap') return <View style={styles.gap} />
  if (row.section === 'title')
    return (
      <View style={styles.title}>
        <Text text={row.title} style={styles.titleText} />
      </View>
    )
  return (
    <View style={styles.row}>
      {row.section === 'featured' ? <HomeTileItem item={row.item} /> : null}
      {row.section === 'patchNotes' ? <PatchNoteItem item={row.item} /> : null}
      {row.section === 'lfgBeacons' ? <LfgBeaconItem item={row.item} /> : null}
      {row.section === 'friendActivity' ? <FriendActivityItem item={row.item} onPress={openLobby} /> : null}
    </View>
  )
}

/** An entry of the long section: a tile or a post. */
export function ContentItem({
  item,
  openActionMenu,
}: {
  item: HomeTile | UserMedia
  openActionMenu: RowActions['openActionMenu']
}) {
  const { contentStore } = useStores()
  if (isHomeTile(item))
    return (
      <View style={[styles.entry, styles.tile]}>
        <HomeTileItem item={item} />
      </View>
    )
  return (
    <GenericMedia
      item={item}
      handleItemHeaderButtonPress={openActionMenu}
      markViewed={() => contentStore.setUserContentViewed('user-media', item.id)}
      containerStyle={styles.entry}
    />
  )
}

const styles = StyleSheet.create({
  title: { height: 38, alignItems: 'center', justifyContent: 'center' },
  titleText: { fontSize: moderateScale(12), color: palette.black, opacity: 0.44 },
  row: { paddingVertical: moderateScale(6), paddingHorizontal: '2.5%' },
  gap: { height: spacing[4] },
  entry: {
    marginHorizontal: '2.5%',
    paddingVertical: moderateScale(6),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.lightGrey,
  },
  tile: { paddingVertical: moderateScale(12) },
})
