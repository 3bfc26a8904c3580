import { Text } from 'app/components/legacy/text'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import type { Group } from 'app/models/group-store/group'
import { spacing, themePalette } from 'app/theme'
import { circle } from 'app/theme/circle'
import { upperFirst } from 'app/utils/text'
import { toggleChoice } from 'app/utils/toggle-choice'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** Selects the roles whose members the page lists. */
export const FilterGroupRoleMenu = observer(function FilterGroupRoleMenu({ group }: { group: Group }) {
  const { roles, filteredRoles, setFilteredRoles } = group
  return (
    <BottomSheetScrollView contentContainerStyle={styles.menu}>
      <Text preset="title" tx="groupDetailsManageRolesScreen.selectRoles" weight="bold" />
      {roles.map((role) => {
        const isChosen = filteredRoles.includes(role)
        return (
          <PressableOpacity
            key={role}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            onPress={() => setFilteredRoles(toggleChoice([...filteredRoles], role))}
            style={styles.row}
          >
            <Text
              preset="text"
              text={upperFirst(role)}
              size={16}
              color={role === 'banned' ? themePalette.red : themePalette.black}
            />
            <View style={[styles.box, isChosen && styles.chosen]}>{isChosen ? <View style={styles.dot} /> : null}</View>
          </PressableOpacity>
        )
      })}
    </BottomSheetScrollView>
  )
})

const styles = StyleSheet.create({
  menu: { paddingHorizontal: spacing[4] },
  row: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: {
    ...circle(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: themePalette.lightGrey,
  },
  chosen: { borderColor: themePalette.tolvaBlue },
  dot: { ...circle(12), backgroundColor: themePalette.tolvaBlue },
})
