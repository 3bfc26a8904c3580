import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Text } from '../text'
import { List } from './list'

const lines = (from: number, to: number) => Array.from({ length: to - from }, (_, place) => `Line ${from + place}`)

const Refreshed = () => {
  const [first, setFirst] = useState(0)
  const [refreshing, setRefreshing] = useState(false)
  const refresh = () => {
    setRefreshing(true)
    setTimeout(() => {
      setFirst((was) => was - 3)
      setRefreshing(false)
    }, 1500)
  }
  return <List {...rows} data={lines(first, 60)} refreshing={refreshing} onRefresh={refresh} />
}

const rows = {
  keyExtractor: (line: string) => line,
  renderItem: ({ item }: { item: string }) => <Text text={item} fontPreset="SUBBODY_BOOK" style={{ padding: 12 }} />,
}

export default () => (
  <>
    <Sample name="Pull it down: three more lines come in at the top" height={400}>
      <Refreshed />
    </Sample>
    <Sample name="No taller than its rows; nothing in it" style={{ maxHeight: 300 }}>
      <List {...rows} data={lines(0, 3)} />
      <List {...rows} data={[]} ListEmptyComponent={<Text text="Nobody here yet" />} />
    </Sample>
  </>
)
