import { Sample } from 'gallery/sample'
import { View } from 'react-native'
import { Text } from '../legacy/text'
import { SearchBar } from '../search-bar'
import { SelectRow, TickRow } from './person-rows'
import { PickerList } from './picker-list'
import { usePicker } from './use-picker'

const people = Array.from({ length: 500 }, (_, place) => ({
  id: `${place}`,
  username: ['nightowl', 'Red Fox', 'TheLongestNameThatAnybodyEverTook', 'Mira'][place] ?? `player ${place + 1}`,
}))

const Friends = ({ isSingle = false }) => {
  const picker = usePicker<(typeof people)[number]>({ isSingle })
  const Row = isSingle ? TickRow : SelectRow
  return (
    <View style={{ flex: 1 }}>
      <SearchBar onChangeText={picker.setSearchText} />
      <Text text={picker.chosen.map(({ username }) => username).join(', ') || 'nobody yet'} />
      <PickerList
        picker={picker}
        sections={[
          { titleTx: 'common.member', items: people.slice(0, 3) },
          { titleTx: 'common.friends', items: people.slice(3) },
        ]}
        refusalOf={({ id }) => (id === '1' ? 'common.invited' : undefined)}
        renderRow={(row) => <Row {...row} />}
        empty={<Text text="No friends" />}
      />
    </View>
  )
}

export default () => (
  <>
    <Sample name="Several of 500 to pick, the second one not" height={500}>
      <Friends />
    </Sample>
    <Sample name="One to pick" height={500}>
      <Friends isSingle />
    </Sample>
  </>
)
