import { InNavigator } from 'gallery/in-navigator'
import { Sample } from 'gallery/sample'
import { Text } from '../legacy/text'
import { TabView } from './tab-view'

const page = (words: string) => () => <Text preset="text" text={words} style={{ padding: 20 }} />

const tabs = [
  { name: 'upcoming', title: 'Upcoming', component: page('Nothing planned') },
  { name: 'past', title: 'Past', component: page('Three events') },
  { name: 'hosted', title: 'Hosted by you and your friends', component: page('None') },
  { name: 'saved', title: 'Saved', component: page('One event') },
]

export default () => (
  <Sample name="Pressed or swiped; opens on the second" height={200}>
    <InNavigator>
      <TabView tabs={tabs} initialRouteName="past" />
    </InNavigator>
  </Sample>
)
