import { PickerList, usePicker } from 'app/components/picker'
import { Line } from 'app/design-system/components/atoms/line'
import { FillInput } from 'app/design-system/components/molecules/inputs'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { MultiSelectList } from 'app/design-system/components/molecules/multi-select-list'
import { HeaderRow, TextRow } from 'app/design-system/components/molecules/rows'
import { useStores } from 'app/models/root-store/root-store-context'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { observer } from 'mobx-react-lite'
import { use, useEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { subcategories } from './report-categories'
import { ReportMenuContext } from './report-menu-context'
import { ReportStep } from './report-step'
import { ReportStepFooter } from './report-step-footer'

type Game = { id: string; name: string; img_src: string }

const PICTURE_SIZE = 40

export function ReportStepCheating() {
  const { setCategory, finishReport } = use(ReportMenuContext)
  const games = usePicker<Game>({ isSingle: true })
  const [reasons, setReasons] = useState<string[]>([])
  const [game] = games.chosen

  if (!game) {
    return (
      <ReportStep tx="reportSheet.gameSelection" onPressBack={() => setCategory(undefined)}>
        <GameSearch picker={games} />
      </ReportStep>
    )
  }
  return (
    <ReportStep tx="reportSheet.cheating-hacking" onPressBack={() => games.toggle(game)}>
      <HeaderRow titleTx="reportSheet.selectReasonFor" />
      <TextRow
        titleText={game.name}
        titleNumberOfLines={2}
        leftImgSource={game.img_src}
        leftImgSize={PICTURE_SIZE}
        rightIcon="checkLine"
        rightIconSize={14}
      />
      <MultiSelectList
        items={subcategories['cheating-hacking']}
        selectedItems={reasons}
        setSelectedItems={setReasons}
        singleSelect
        titleNumberOfLines={2}
        subTitleNumberOfLines={2}
      />
      <ReportStepFooter
        disabled={!reasons.length}
        onPress={() => finishReport({ category: 'cheating-hacking', sub_category: reasons[0], game_id: game.id })}
      />
    </ReportStep>
  )
}

const GameSearch = observer(({ picker }: { picker: ReturnType<typeof usePicker<Game>> }) => {
  const { gameStore } = useStores()
  const field = useRef<TextInput>(null)
  useEffect(() => {
    const timer = focusKeyboard(field)
    return () => clearTimeout(timer)
  }, [])

  return (
    <>
      <HeaderRow titleTx="reportSheet.searchForGame" />
      <FillInput
        inputRef={field}
        placeholderTx="reportSheet.searchByGame"
        value={picker.searchText}
        onChangeText={picker.setSearchText}
        returnKeyType="search"
        clearButtonMode="always"
      />
      <Line />
      <PickerList
        picker={picker}
        sections={[{ items: gameStore.games.map(({ id, name, img_src }) => ({ id, name, img_src })) }]}
        nameOf={({ name }) => name}
        nothingFoundTx="inviteFriends.noResultsTitle"
        empty={
          <ListState
            state={gameStore.getGamesState}
            onRetry={() => void gameStore.getGames()}
            tx="common.listIsEmpty"
          />
        }
        renderRow={({ item: { name, img_src }, onPress }) => (
          <TextRow
            titleText={name}
            titleNumberOfLines={2}
            leftImgSource={img_src}
            leftImgSize={PICTURE_SIZE}
            onPress={onPress}
          />
        )}
      />
    </>
  )
})
