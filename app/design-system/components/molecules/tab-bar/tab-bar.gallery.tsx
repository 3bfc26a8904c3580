import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Text } from '../../atoms/text'
import { TabBar } from './tab-bar'

const routes = ['Friends', 'Communities', 'Games'].map((title) => ({ key: title, title }))

export default () => {
  const [index, setIndex] = useState(1)
  return (
    <Sample name="Press a tab or swipe the page" height={220}>
      <TabBar
        index={index}
        setIndex={setIndex}
        routes={routes}
        renderScene={({ title }) => <Text text={`The page of ${title}`} textAlign="center" />}
      />
    </Sample>
  )
}
