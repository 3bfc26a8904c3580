import { InNavigator } from 'gallery/in-navigator'
import { Sample } from 'gallery/sample'
import { NavigationBar } from '../../molecules/navigation-bar'
import { Panel } from '../../molecules/panel'
import { Avatar } from '../avatar'
import { Button } from '../button'
import { FlatList } from '../flat-list'
import { FlexView } from '../flex-view'
import { Text } from '../text'
import { StickyTabViewScreen } from './sticky-tab-view-screen'
import { StickyTabViewScreenContext, useStickyTabs } from './sticky-tab-view-screen-context'

const rows = (name: string, count: number) => () => (
  <FlatList
    inStickyTabViewScreen
    refreshable
    data={Array.from({ length: count }, (_, place) => `${name} ${place + 1}`)}
    renderItem={({ item }) => <Panel titleText={item} />}
  />
)

const tabs = [
  { name: 'posts', title: 'Posts', component: rows('Post', 60) },
  { name: 'members', title: 'Members', component: rows('Member', 30) },
  { name: 'about', title: 'About', component: rows('Rule', 2) },
]

const Community = () => (
  <StickyTabViewScreenContext value={useStickyTabs()}>
    <StickyTabViewScreen
      header={<NavigationBar leftPreset="back_button" titleText="Evening players" backgroundColor="white" />}
      topContent={
        <FlexView flexDirection="column" alignItems="center" style={{ gap: 12, padding: 20 }}>
          <Avatar size={72} altString="Evening players" />
          <Text text="Everybody who plays after work" />
          <Button text="Join" preset="round_small" />
        </FlexView>
      }
      tabs={tabs}
    />
  </StickyTabViewScreenContext>
)

export default () => (
  <Sample name="The tabs stay under the header; each keeps its place" height={660}>
    <InNavigator>
      <Community />
    </InNavigator>
  </Sample>
)
