import type { ListProps } from 'app/design-system/components/atoms/list'
import { useSheetScroll } from 'app/design-system/components/molecules/bottom-sheet/use-sheet-scroll'
import { type TxKey, translate } from 'app/i18n/translate'
import { spacing } from 'app/theme'
import { palette } from 'app/theme/design-system'
import type { ReactElement } from 'react'
import { Text } from '../legacy/text'
import { SectionsList, SectionTitle } from '../sections-list'
import { findByName, type Pickable, type Picker } from './use-picker'

export interface PickerRowProps<Item> {
  item: Item
  isChosen: boolean
  onPress: () => void
  /** Why this item is disabled. */
  refusalTx?: TxKey
}

interface PickerListProps<Item extends Pickable>
  extends Pick<ListProps<unknown>, 'refreshing' | 'onRefresh' | 'contentContainerStyle' | 'style'> {
  picker: Picker<Item>
  /** Empty sections are hidden. */
  sections: readonly { titleTx?: TxKey; items: readonly Item[] }[]
  /** `SelectRow` renders people with a button, `TickRow` with a checkbox. */
  renderRow: (row: PickerRowProps<Item>) => ReactElement
  /** The text that the search matches. */
  nameOf?: (item: Item) => string | null
  refusalOf?: (item: Item) => TxKey | undefined
  empty?: ReactElement
  /** Replaces `empty` when the search has no results. */
  nothingFoundTx?: TxKey
}

/** A virtualised list of people or things to choose from, on a page or in a sheet. */
export function PickerList<Item extends Pickable>({
  picker: { searchText, isChosen, toggle },
  sections,
  renderRow,
  nameOf = usernameOf,
  refusalOf,
  empty,
  nothingFoundTx = 'directMessageScreen.noFriendResults',
  ...list
}: PickerListProps<Item>) {
  const found = sections
    .map(({ titleTx, items }) => ({
      title: translate(titleTx) ?? undefined,
      data: findByName(items, searchText, nameOf),
    }))
    .filter(({ data }) => data.length)
  const hasItems = sections.some(({ items }) => items.length)

  return (
    <SectionsList<Item, (typeof found)[number]>
      {...list}
      sections={found}
      extraData={isChosen}
      keepsPlace={false}
      keyboardShouldPersistTaps="handled"
      renderScrollComponent={useSheetScroll()}
      renderSectionHeader={({ section }) => (section.title ? <SectionTitle section={section} /> : null)}
      renderSectionFooter={() => null}
      ListEmptyComponent={hasItems ? <NothingFound tx={nothingFoundTx} searchText={searchText} /> : empty}
      renderItem={({ item }) =>
        renderRow({ item, isChosen: isChosen(item), onPress: () => toggle(item), refusalTx: refusalOf?.(item) })
      }
    />
  )
}

const NothingFound = ({ tx, searchText }: { tx: TxKey; searchText: string }) => (
  <Text
    preset="text"
    tx={tx}
    txOptions={{ searchText }}
    color={palette.darkGrey}
    align="center"
    style={{ padding: spacing[6] }}
  />
)

const usernameOf = (item: object) => (item as { username?: string }).username ?? null
