import { List, useSearchedList } from 'app/design-system/components/atoms/list'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { partProps } from 'app/design-system/prefixed-props'
import type { TxKey } from 'app/i18n/translate'
import { color } from 'app/theme'
import type { LoadState } from 'app/utils/load-state'
import type { ReactElement, ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Header, type HeaderProps } from '../legacy/header'
import { Loader } from '../legacy/loader'
import { Screen } from '../screen'
import { SearchBar } from '../search-bar'
import { styles } from './object-list-screen.styles'
import { type ObjectListType, type ObjectRecord, PersonRow, PlateRow } from './object-row'

type Sides = Pick<HeaderProps, `${'left' | 'right'}${'Text' | 'Tx' | 'Icon' | 'Component' | 'Disabled'}`>

export type ObjectListScreenProps<Item extends ObjectRecord> = Pick<
  HeaderProps,
  'headerText' | 'headerTx' | 'headerTxOptions'
> & { [Name in keyof Sides as `header${Capitalize<Name>}`]: Sides[Name] } & {
  data?: readonly Item[]
  isPeopleList?: boolean
  /** Called on every change of the search text; without it there is no search bar. */
  onSearch?: (text: string) => void
  /** Called when the left control is pressed, by default a back arrow. */
  goBack?: () => void
  onHeaderRightPress?: () => void
  emptyListText?: string
  emptyListTx?: TxKey
  onItemPress?: (item: Item) => void
  listType?: ObjectListType
  /** Ids of the selected items. */
  selected?: readonly string[]
  /** Shows a spinner in place of the list. */
  loading?: boolean
  /** Shown while the list is empty. */
  state?: LoadState
  onRetry?: () => void
  refreshing?: boolean
  onRefresh?: () => void
  /** Replaces the default row. */
  customRenderItem?: (item: Item) => ReactElement | null
  /** Shown below the search bar. */
  subheaderComponent?: ReactNode
  initialNumToRender?: number
}

/**
 * A full screen that lists people or things. The parent filters the list and keeps the selection. The design system's
 * `ObjectListScreen` has the newer bar, but can't be pulled down.
 */
export function ObjectListScreen<Item extends ObjectRecord>({
  data,
  isPeopleList = false,
  onSearch,
  goBack,
  headerText,
  headerTx,
  headerTxOptions,
  onHeaderRightPress,
  emptyListText,
  emptyListTx,
  onItemPress,
  listType = 'simple',
  selected = [],
  loading = false,
  state = 'done',
  onRetry = () => {},
  refreshing,
  onRefresh,
  customRenderItem,
  subheaderComponent,
  initialNumToRender = 10,
  ...props
}: ObjectListScreenProps<Item>) {
  const sides = partProps<Sides>(props, 'header')
  const hasLeft = sides.leftText || sides.leftTx || sides.leftIcon || sides.leftComponent
  const { bottom } = useSafeAreaInsets()
  const { list, search } = useSearchedList(onSearch, data?.length)
  const Row = isPeopleList ? PersonRow : PlateRow

  return (
    <Screen statusBarColor={color.homeHeader}>
      <Header
        {...{ headerText, headerTx, headerTxOptions }}
        {...sides}
        leftIcon={hasLeft ? sides.leftIcon : 'back'}
        onLeftPress={goBack}
        onRightPress={onHeaderRightPress}
        titleStylePreset="title"
        headerShadow
        style={styles.screenHeader}
      >
        {onSearch ? <SearchBar onChangeText={search} containerStyle={styles.search} /> : null}
        {subheaderComponent}
      </Header>
      {loading ? (
        <Loader containerStyle={styles.loader} />
      ) : (
        <List
          ref={list}
          keepsPlace={false}
          refreshing={refreshing}
          onRefresh={onRefresh}
          data={data}
          extraData={selected}
          keyExtractor={({ key, id }, index) => key ?? id ?? String(index)}
          initialNumToRender={initialNumToRender}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ ...styles.content, paddingBottom: bottom }}
          ListEmptyComponent={<ListState {...{ state, onRetry }} text={emptyListText} tx={emptyListTx} />}
          renderItem={({ item }) =>
            customRenderItem ? (
              customRenderItem(item)
            ) : (
              <Row
                item={item}
                listType={listType}
                isSelected={!!item.id && selected.includes(item.id)}
                onPress={onItemPress && (() => onItemPress(item))}
              />
            )
          }
        />
      )}
    </Screen>
  )
}
