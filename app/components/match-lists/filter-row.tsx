import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { ActionMenu, type ActionMenuItemType } from 'app/design-system/components/molecules/action-menu'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { toggleChoice } from 'app/utils/toggle-choice'
import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

/** A filter and its selected options. */
export interface FilterRowEntry {
  key: string
  title: string
  /** The labels of its options. */
  types: string[]
  /** In order of selection. An empty list doesn't filter. */
  selectedTypes: string[]
}

interface Props {
  filters?: FilterRowEntry[]
  setFilters: (filters: FilterRowEntry[]) => void
  /** Starts each menu with "All". */
  showAllRow?: boolean
  /** Called when a menu closes: load with the current selection. */
  onDismiss?: () => void
  containerStyle?: StyleProp<ViewStyle>
}

/** A pill for each filter, which opens its options, and a summary of the selection. */
export function FilterRow({ filters = [], setFilters, showAllRow = true, onDismiss, containerStyle }: Props) {
  const sheet = useSheetRef()
  const [openKey, setOpenKey] = useState<string>()
  const open = filters.find(({ key }) => key === openKey)
  const isGone = openKey !== undefined && !open

  useEffect(() => {
    if (isGone) sheet.current?.dismiss()
  }, [isGone, sheet])

  const choose = (selectedTypes: string[]) =>
    setFilters(filters.map((entry) => ({ ...entry, ...(entry.key === openKey && { selectedTypes }) })))

  return (
    <View style={[filters.length > 0 && styles.row, containerStyle]}>
      {filters.map(({ key, title }) => (
        <PressableOpacity
          key={key}
          style={styles.pill}
          onPress={() => {
            setOpenKey(key)
            sheet.current?.present()
          }}
        >
          <Text text={title} fontPreset="SUBBODY_BOLD" numberOfLines={1} style={styles.title} />
          <Icon icon="downCarrot" size={14} />
        </PressableOpacity>
      ))}
      {filters.length ? (
        <Text {...summaryOf(filters)} fontPreset="SUBBODY_BOOK" color="tolvaBlue" style={styles.summary} />
      ) : null}
      <ActionMenu
        sheetRef={sheet}
        snapPoints={['60%']}
        accessibilityLabel={open?.title}
        menuItems={open && optionsOf(open, showAllRow, choose)}
        onDismiss={() => {
          setOpenKey(undefined)
          onDismiss?.()
        }}
      />
    </View>
  )
}

function optionsOf(
  { types, selectedTypes }: FilterRowEntry,
  showAllRow: boolean,
  choose: (labels: string[]) => void,
): ActionMenuItemType[] {
  const option = (isSelected: boolean) =>
    ({ isSelected, rightIcon: isSelected ? 'checkLine' : 'lonePlus', rightIconSize: 12 }) as const
  const all = {
    titleTx: 'common.all',
    ...option(!selectedTypes.length),
    onPress: () => selectedTypes.length && choose([]),
  } as const
  return [
    ...(showAllRow ? [all] : []),
    ...types.map((label) => ({
      titleText: label,
      ...option(selectedTypes.includes(label)),
      onPress: () => choose(toggleChoice(selectedTypes, label)),
    })),
  ]
}

export function summaryOf(filters: FilterRowEntry[]) {
  const chosen = filters.flatMap(({ selectedTypes }) => selectedTypes)
  const isAll = !chosen.length || chosen.length === filters.flatMap(({ types }) => types).length
  if (isAll) return { tx: 'common.all' } as const
  return { text: chosen.length === 1 ? chosen[0] : `${chosen[0]} +${chosen.length - 1}` }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: moderateScale(8),
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(10),
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: moderateScale(6),
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(6),
    borderRadius: moderateScale(8),
    borderWidth: 1,
    borderColor: palette.lightGrey,
  },
  title: { flexShrink: 1 },
  summary: { flexShrink: 1 },
})
