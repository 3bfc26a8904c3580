import { toggleChoice } from 'app/utils/toggle-choice'
import { InNavigator } from 'gallery/in-navigator'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { ObjectListScreen } from './object-list-screen'

const names = ['nightowl', 'Red Fox', 'Mira', 'The friendly and rather long-winded evening players', 'Jonas', 'Kai']
const people = names.map((titleText, place) => ({
  id: titleText,
  titleText,
  imageSource: place % 2 ? undefined : { uri: PICTURE },
}))

const Picker = ({ isSingle = false }) => {
  const [selected, setSelected] = useState(['Mira'])
  const [search, setSearch] = useState('')
  return (
    <ObjectListScreen
      listType={isSingle ? 'single-select' : 'multi-select'}
      data={people.filter(({ titleText }) => titleText.toLowerCase().includes(search.toLowerCase()))}
      selected={selected}
      onPressItem={({ id }) => setSelected(toggleChoice(selected, id, isSingle))}
      onSearch={setSearch}
      headerText={isSingle ? 'Leader' : 'Tag people'}
      headerLeftPreset="back_button"
      headerRightTx="common.done"
      headerRightDisabled={selected.length === 0}
      onPressHeaderRight={() => {}}
      emptyListText="Nobody by that name"
    />
  )
}

export default () => (
  <>
    <Sample name="Several to pick; a search for nobody" height={500} style={{ marginHorizontal: -16 }}>
      <InNavigator>
        <Picker />
      </InNavigator>
    </Sample>
    <Sample name="One to pick" height={500} style={{ marginHorizontal: -16 }}>
      <InNavigator>
        <Picker isSingle />
      </InNavigator>
    </Sample>
  </>
)
