import type { ActRecord, UserMatchRecord } from 'app/api/records/match-stats'
import { type Action, ActionMenu } from 'app/components/action-menu'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { translate } from 'app/i18n/translate'
import { themePalette } from 'app/theme'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { allActsFilter, isSameAct, type TypeFilter, toggle } from './match-filters'

/** Options that no match in the list has are disabled, not hidden. */
const row = (title: string, isAvailable: boolean, isSelected: boolean, action: () => void): Action => ({
  title,
  action,
  disabled: !isAvailable,
  isSelected,
  rightIcon: isAvailable ? (isSelected ? 'checkMarkSmall' : 'plus') : undefined,
  titleTextStyle: { color: isAvailable ? themePalette.black : themePalette.lightGrey },
})

const Menu = ({ actions }: { actions: Action[] }) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <BottomSheetScrollView contentContainerStyle={{ paddingBottom: bottom }}>
      <ActionMenu
        headerTx="userMatchHistory.filterBy"
        style={{ backgroundColor: 'transparent' }} // the sheet's own has round corners
        actions={actions}
      />
    </BottomSheetScrollView>
  )
}

interface TypeMenuProps {
  selectedTypes: string[]
  setSelectedTypes: (types: string[]) => void
  filterValues: TypeFilter[]
  matchHistory: UserMatchRecord[]
}

/** Modes that were played come first. */
export function MatchTypeFilterMenu({ selectedTypes, setSelectedTypes, filterValues, matchHistory }: TypeMenuProps) {
  const actions = [{ display: translate('userMatchHistory.all'), key: 'all' }, ...filterValues].map(
    ({ display, key }) =>
      row(
        display,
        key === 'all' || matchHistory.some(({ gameMode }) => gameMode === display),
        selectedTypes.includes(key),
        () => setSelectedTypes(toggle(selectedTypes, key, 'all')),
      ),
  )
  return <Menu actions={actions.sort((a, b) => Number(a.disabled) - Number(b.disabled))} />
}

interface ActMenuProps {
  selectedActs: ActRecord[]
  setActs: (acts: ActRecord[]) => void
  acts: ActRecord[]
  matchHistory: UserMatchRecord[]
}

export function ActFilerMenu({ selectedActs, setActs, acts, matchHistory }: ActMenuProps) {
  const actions = [allActsFilter, ...acts].map((act) =>
    row(
      act === allActsFilter ? translate('userMatchHistory.all') : act.actName,
      act === allActsFilter || matchHistory.some((match) => 'actName' in match && match.actName === act.actName),
      selectedActs.some((selected) => isSameAct(selected, act)),
      () => setActs(toggle(selectedActs, act, allActsFilter, isSameAct)),
    ),
  )
  return <Menu actions={actions} />
}
