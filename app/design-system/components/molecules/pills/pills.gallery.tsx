import { palette } from 'app/theme/design-system'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { View } from 'react-native'
import { Pill } from '../../atoms/pill'
import { Text } from '../../atoms/text'
import { Select } from '../select'
import { type PillItem, Pills } from './pills'

const games = ['All', 'Valorant', 'Rocket League', 'Apex Legends', 'Fortnite', 'Counter-Strike 2', 'Minecraft', 'Chess']
const pills: PillItem[] = games.map((text) => ({ text }))
const dot = (
  <View style={{ width: 6, height: 6, borderRadius: 3, marginLeft: 6, backgroundColor: palette.notifyOrange }} />
)

const Strip = ({
  start,
  isSingleSelect,
  items = pills,
}: {
  start: number[]
  isSingleSelect?: boolean
  items?: PillItem[]
}) => {
  const [chosen, setChosen] = useState(start)
  return (
    <>
      <Pills
        pills={items}
        selectedIndicies={chosen}
        setSelectedIndicies={setChosen}
        isSingleSelect={isSingleSelect}
        showXIconOnSelected={!isSingleSelect}
      />
      <Text
        text={`Chosen: ${chosen.map((index) => items[index]?.text).join(', ')}`}
        fontPreset="TINY_BOOK"
        style={{ paddingHorizontal: 16 }}
      />
    </>
  )
}

const Reports = () => {
  const [chosen, setChosen] = useState('gone')
  return (
    <Select
      items={['Reported', 'Resolved', 'Ignored', 'Escalated'].map((title) => ({ id: title, title }))}
      selectedItem={chosen}
      onPress={(id) => setChosen(id === chosen ? '' : id)}
    />
  )
}

export default () => (
  <>
    <Sample name="Pill: plain, chosen, chosen without a cross, with accessories" row>
      <Pill text="Events" />
      <Pill text="Events" active />
      <Pill text="Events" active showXIconOnSelected={false} />
      <Pill text="Social" rightAccessory={dot} />
    </Sample>
    <Sample name="Pills: one choice, starting far to the right; several choices; few" style={{ marginHorizontal: -16 }}>
      <Strip start={[5]} isSingleSelect />
      <Strip start={[2, 0]} />
      <Strip start={[0]} items={pills.slice(0, 2)} />
    </Sample>
    <Sample name="Select">
      <Reports />
    </Sample>
  </>
)
