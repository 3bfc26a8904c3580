import { InNavigator } from 'gallery/in-navigator'
import { Sample } from 'gallery/sample'
import { ScrollView } from 'react-native'
import { Text } from '../text'
import { TabView } from './tab-view'

const LINES = Array.from({ length: 40 }, (_, index) => `${index + 1}`)

const page = (text: string) => () => (
  <ScrollView contentContainerStyle={{ padding: 16 }}>
    {LINES.map((line) => (
      <Text key={line} preset="text" text={`${text} ${line}`} />
    ))}
  </ScrollView>
)

const tabs = ['Feed', 'Events', 'About', 'Members'].map((title) => ({
  title,
  name: title.toLowerCase(),
  component: page(title),
}))

export default () => (
  <>
    <Sample name="Four tabs; press or swipe" height={300}>
      <InNavigator>
        <TabView tabs={tabs} />
      </InNavigator>
    </Sample>
    <Sample name="Starting on the last of two; no swiping" height={200}>
      <InNavigator>
        <TabView tabs={tabs.slice(0, 2)} initialRouteName="events" swipeEnabled={false} lazy />
      </InNavigator>
    </Sample>
  </>
)
