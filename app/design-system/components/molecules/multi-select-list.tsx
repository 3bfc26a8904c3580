import type { Prefixed } from 'app/design-system/prefixed-props'
import { palette } from 'app/theme/design-system'
import { toggleChoice } from 'app/utils/toggle-choice'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import type { IconKey } from '../atoms/icon'
import type { TextProps } from '../atoms/text'
import { useSheetList } from './bottom-sheet/in-sheet'
import { TextRow } from './rows'

type Words = Pick<TextProps, 'text' | 'tx' | 'txOptions' | 'numberOfLines'>
type Font = Pick<TextProps, 'fontPreset' | 'fontFamily' | 'fontSize' | 'style' | 'numberOfLines'>
type StateIcon = { icon: IconKey; size?: number; style?: StyleProp<ImageStyle> }

type MultiSelectItem<Id extends string> = Prefixed<'title' | 'subTitle', Words> & { id: Id }

type MultiSelectListProps<Id extends string> = Prefixed<'title' | 'subTitle', Font> & {
  items?: readonly MultiSelectItem<Id>[]
  selectedItems?: readonly Id[]
  setSelectedItems: (ids: Id[]) => void
  /** Called after `setSelectedItems`, with the pressed item and whether it is selected now. */
  onChanged?: (id: Id, isChosen: boolean) => void
  singleSelect?: boolean
  selectedIcon?: StateIcon
  deselectedIcon?: StateIcon
  rowStyle?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
}

const tint = { tintColor: palette.tolvaBlue }
const chosenIcon: StateIcon = { icon: 'check', size: 18, style: tint }
const openIcon: StateIcon = { icon: 'blueRing', size: 18, style: tint }

/** A list with checkboxes. The last selected item can be deselected too. */
export function MultiSelectList<Id extends string>({
  items,
  selectedItems = [],
  setSelectedItems,
  onChanged,
  singleSelect = false,
  selectedIcon = chosenIcon,
  deselectedIcon = openIcon,
  titleNumberOfLines,
  subTitleNumberOfLines,
  rowStyle,
  contentContainerStyle,
  containerStyle,
  ...fonts
}: MultiSelectListProps<Id>) {
  const List = useSheetList()
  const press = (id: Id) => {
    setSelectedItems(toggleChoice(selectedItems, id, singleSelect))
    onChanged?.(id, !selectedItems.includes(id))
  }

  return (
    <List
      data={items}
      extraData={selectedItems}
      keyExtractor={({ id }) => id}
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      style={containerStyle}
      contentContainerStyle={contentContainerStyle}
      renderItem={({ item: { id, ...words } }) => {
        const isChosen = selectedItems.includes(id)
        const { icon, size, style } = isChosen ? selectedIcon : deselectedIcon
        return (
          <TextRow
            {...fonts}
            {...words}
            titleNumberOfLines={words.titleNumberOfLines || titleNumberOfLines}
            subTitleNumberOfLines={words.subTitleNumberOfLines || subTitleNumberOfLines}
            rightIcon={icon}
            rightIconSize={size}
            rightIconStyle={style}
            activeOpacity={1}
            accessibilityRole={singleSelect ? 'radio' : 'checkbox'}
            aria-checked={isChosen}
            onPress={() => press(id)}
            containerStyle={rowStyle}
          />
        )
      }}
    />
  )
}
