import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Text } from '../text'
import { TextButton } from '../text-button'
import { FlatList } from './flat-list'

const lines = (count: number) =>
  Array.from({ length: count }, (_, place) => ({ id: `${place}`, text: `Line ${place}` }))
const sixty = lines(60)

const row = ({ item }: { item: { text: string } }) => (
  <Text text={item.text} fontPreset="SUBBODY_BOOK" style={{ padding: 12 }} />
)

const Growing = () => {
  const [count, setCount] = useState(3)
  return (
    <>
      <TextButton text="Three more" onPress={() => setCount(count + 3)} />
      <FlatList data={lines(count)} renderItem={row} showEdgeGradient />
    </>
  )
}

export default () => (
  <>
    <Sample name="Scrolls to line 30; fades below until the end, where the footer is" height={300}>
      <FlatList
        data={sixty}
        renderItem={row}
        showEdgeGradient
        scrollToInitialItem={sixty[30]}
        scrollToViewOffset={40}
        renderFooter={<Text text="That is all" color="grey" textAlign="center" style={{ padding: 20 }} />}
      />
    </Sample>
    <Sample name="No fade while everything fits" height={260}>
      <Growing />
    </Sample>
  </>
)
