import { toggleChoice } from 'app/utils/toggle-choice'
import { InNavigator } from 'gallery/in-navigator'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Text } from '../legacy/text'
import { ObjectListScreen, type ObjectListScreenProps } from './object-list-screen'
import type { ObjectRecord } from './object-row'

const FIRST = ['nightowl', 'Red Fox', 'TheLongestNameThatAnybodyEverTook', 'Mira', 'Jonas']

/** As many as a large community has. */
const people: ObjectRecord[] = Array.from({ length: 1000 }, (_, place) => ({
  id: `${place}`,
  title: FIRST[place] ?? `player ${place + 1}`,
  image: place % 3 ? PICTURE : undefined,
  verified: place === 0,
  disabled: place === 3,
}))

const Picker = (props: Partial<ObjectListScreenProps<ObjectRecord>>) => {
  const [selected, setSelected] = useState(['1'])
  const [search, setSearch] = useState('')
  return (
    <ObjectListScreen
      data={people.filter(({ title }) => title?.toLowerCase().includes(search.toLowerCase()))}
      selected={selected}
      onItemPress={({ id = '' }) => setSelected(toggleChoice(selected, id))}
      onSearch={setSearch}
      headerText="Members"
      emptyListText="Nobody by that name"
      {...props}
    />
  )
}

const screens: [name: string, props: Partial<ObjectListScreenProps<ObjectRecord>>][] = [
  ['1,000 people to pick from', { isPeopleList: true, listType: 'select', headerRightTx: 'common.done' }],
  ['People that lead on, with more in the header', { isPeopleList: true, listType: 'goNext' }],
  ['Things', { listType: 'goNext', data: people.slice(0, 8), onSearch: undefined, headerLeftText: 'Close' }],
  ['Nobody', { data: [], onSearch: undefined }],
  ['On their way', { loading: true, onSearch: undefined }],
]

export default () =>
  screens.map(([name, props], place) => (
    <Sample key={name} name={name} height={place < 3 ? 540 : 180} style={{ marginHorizontal: -16 }}>
      <InNavigator>
        <Picker {...props} subheaderComponent={place === 1 && <Text preset="label" text="1,000 members" />} />
      </InNavigator>
    </Sample>
  ))
