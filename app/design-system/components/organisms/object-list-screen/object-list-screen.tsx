import { Screen } from 'app/components/screen'
import { type Prefixed, partProps } from 'app/design-system/prefixed-props'
import type { TextOrTx } from 'app/i18n/translate'
import type { LoadState } from 'app/utils/load-state'
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { ImageSource } from '../../atoms/image'
import { List, useSearchedList } from '../../atoms/list'
import { GeneralInput } from '../../molecules/inputs'
import { ListState } from '../../molecules/list-state'
import { NavigationBar, type NavigationBarProps } from '../../molecules/navigation-bar'
import { statusBarColor, styles } from './object-list-screen.styles'
import { ObjectRow, type ObjectRowLook } from './object-row'

export type ObjectListItem = {
  id: string
  imageSource?: ImageSource | null
  titleText?: string
  titleTx?: TextOrTx['tx']
  titleTxOptions?: TextOrTx['txOptions']
}

/** The bar's props, prefixed: `headerLeftPreset`. */
type Header = TextOrTx &
  Pick<
    NavigationBarProps,
    `${'left' | 'right'}${'Preset' | 'Text' | 'Tx' | 'TxOptions' | 'TextStyle' | 'Icon' | 'Component' | 'Disabled'}`
  >

export type ObjectListScreenProps<Item extends ObjectListItem> = ObjectRowLook &
  Prefixed<'header', Header> &
  Prefixed<'emptyList', TextOrTx> & {
    onPressHeaderLeft?: () => void
    onPressHeaderRight?: () => void
    data?: readonly Item[]
    /** Ids of the selected items. */
    selected?: readonly string[]
    onPressItem?: (item: Item) => void
    /** Called on every change of the search text. */
    onSearch?: (text: string) => void
    /** Replaces the default row. */
    customRenderItem?: (item: Item) => ReactElement | null
    initialNumToRender?: number
    /** Shown while the list is empty. */
    state?: LoadState
    onRetry?: () => void
  }

/** A full-screen picker. The parent filters the list and keeps the selection. */
export function ObjectListScreen<Item extends ObjectListItem>(props: ObjectListScreenProps<Item>) {
  const { data, selected, onPressItem, onSearch, customRenderItem, state = 'done', onRetry = () => {} } = props
  const { text, tx, txOptions, ...sides } = partProps<Header>(props, 'header')
  const { bottom } = useSafeAreaInsets()
  const { list, search } = useSearchedList(onSearch, data?.length)

  return (
    <Screen statusBarColor={statusBarColor}>
      <NavigationBar
        {...sides}
        titleText={text}
        titleTx={tx}
        titleTxOptions={txOptions}
        onLeftPress={props.onPressHeaderLeft}
        onRightPress={props.onPressHeaderRight}
      />
      <View style={styles.search}>
        <GeneralInput
          placeholderTx="common.search"
          returnKeyType="search"
          showFocusedBorder={false}
          onChangeText={search}
        />
      </View>
      <List
        ref={list}
        keepsPlace={false}
        data={data}
        extraData={selected}
        keyExtractor={({ id }) => id}
        initialNumToRender={props.initialNumToRender}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ ...styles.content, paddingBottom: bottom }}
        ListEmptyComponent={<ListState {...{ state, onRetry }} {...partProps<TextOrTx>(props, 'emptyList')} />}
        renderItem={({ item }) =>
          customRenderItem ? (
            customRenderItem(item)
          ) : (
            <ObjectRow
              {...props}
              item={item}
              isSelected={!!selected?.includes(item.id)}
              onPress={onPressItem && (() => onPressItem(item))}
            />
          )
        }
      />
    </Screen>
  )
}
