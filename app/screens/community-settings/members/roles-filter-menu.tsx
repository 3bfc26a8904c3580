import { useLoad } from 'app/components/use-load'
import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { BottomSheet, type SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { upperFirst } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

/** Filters the member list by role, with immediate effect. */
export const RolesFilterMenu = ({ sheetRef }: { sheetRef: SheetRef }) => (
  <BottomSheet sheetRef={sheetRef} snapPoints={['60%']} accessibilityLabel={translate('communityManagePeople.roles')}>
    <BottomSheetScrollView>
      <Text tx="communityManagePeople.filter" fontPreset="BODY_MEDIUM" style={styles.title} />
      <Roles />
    </BottomSheetScrollView>
  </BottomSheet>
)

const Roles = observer(function Roles() {
  const { fetchRoles, roles, selectedRolesFilter: chosen, setRolesFilter } = useStores().communitySettingsStore
  const { state, reload } = useLoad(fetchRoles)
  if (!roles.length) return <ListState state={state} onRetry={reload} />
  return ['owner', ...roles].map((role) => {
    const isChosen = chosen.includes(role)
    const others = chosen.filter((one) => one !== role)
    return (
      <PressableOpacity
        key={role}
        accessibilityRole="checkbox"
        aria-checked={isChosen}
        onPress={() => setRolesFilter(isChosen ? others : [role, ...others])}
        style={styles.row}
      >
        <Text text={upperFirst(role)} color={role === 'banned' ? 'alertRed' : 'black'} fontPreset="BODY_BOOK" />
        <Icon icon={isChosen ? 'check' : 'plus'} size={18} color={isChosen ? 'onlineGreen' : 'lightGrey'} />
      </PressableOpacity>
    )
  })
})

const styles = StyleSheet.create({
  title: { padding: moderateScale(20) },
  row: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(20),
  },
})
