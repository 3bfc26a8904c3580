import { List, type ListProps } from 'app/design-system/components/atoms/list'
import { color } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { type ReactElement, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from './legacy/text'

interface ListSection<Item> {
  title?: string
  data: readonly Item[]
}

type Row<Item, Section> =
  | { type: 'header' | 'footer'; key: string; section: Section }
  | { type: 'item'; key: string; section: Section; item: Item; index: number }

type Draw<Props> = (props: Props) => ReactElement | null

interface SectionsListProps<Item, Section extends ListSection<Item>>
  extends Omit<ListProps<Row<Item, Section>>, 'ref' | 'data' | 'renderItem' | 'keyExtractor' | 'getItemType'> {
  sections: readonly Section[]
  renderItem: Draw<{ item: Item; index: number; section: Section }>
  renderSectionHeader?: Draw<{ section: Section }>
  renderSectionFooter?: Draw<{ section: Section }>
  keyExtractor?: (item: Item, index: number) => string
}

/** One list with titled sections. */
export function SectionsList<Item extends object, Section extends ListSection<Item>>({
  sections,
  renderItem,
  renderSectionHeader = SectionTitle,
  renderSectionFooter = EmptySection,
  keyExtractor = keyOf,
  ...list
}: SectionsListProps<Item, Section>) {
  const rows = useMemo(
    () =>
      sections.flatMap((section, place): Row<Item, Section>[] => [
        { type: 'header', key: `${place} header`, section },
        ...section.data.map((item, index) => {
          const key = `${place} ${keyExtractor(item, index)}`
          return { type: 'item' as const, key, section, item, index }
        }),
        { type: 'footer', key: `${place} footer`, section },
      ]),
    [sections, keyExtractor],
  )
  return (
    <List
      {...list}
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={({ type }) => type}
      renderItem={({ item: row }) => {
        if (row.type === 'item') return renderItem(row)
        return row.type === 'header' ? renderSectionHeader(row) : renderSectionFooter(row)
      }}
    />
  )
}

const keyOf = (item: object, index: number) => {
  const { id, user_id } = item as { id?: string | number; user_id?: string }
  return String(id ?? user_id ?? index)
}

export const SectionTitle = ({ section }: { section: ListSection<unknown> }) => (
  <View style={styles.header}>
    <Text preset="secondary" text={section.title} weight="bold" align="left" />
  </View>
)

const EmptySection = ({ section }: { section: ListSection<unknown> }) =>
  section.data.length === 0 ? (
    <View style={styles.empty}>
      <Text preset="text" tx="common.listIsEmpty" color={palette.darkGrey} />
    </View>
  ) : null

const styles = StyleSheet.create({
  header: { minHeight: 36, justifyContent: 'center', backgroundColor: color.background },
  empty: { minHeight: 50, alignItems: 'center', justifyContent: 'center' },
})
