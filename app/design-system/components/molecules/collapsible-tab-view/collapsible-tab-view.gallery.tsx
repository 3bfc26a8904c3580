import { clamp } from 'app/utils/numbers'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Avatar } from '../../atoms/avatar'
import { Button } from '../../atoms/button'
import { FlatList } from '../../atoms/flat-list'
import { FlexView } from '../../atoms/flex-view'
import { Text } from '../../atoms/text'
import { Panel } from '../panel'
import { CollapsibleTabView } from './collapsible-tab-view'
import { CollapsibleTabViewContext } from './collapsible-tab-view-context'
import { TabScrollView } from './tab-scroll-view'

const rows = (name: string, count: number) => (
  <FlatList
    inStickyTabViewScreen
    data={Array.from({ length: count }, (_, place) => `${name} ${place + 1}`)}
    renderItem={({ item }) => <Panel titleText={item} />}
  />
)

const about = (
  <TabScrollView>
    <Text text={'Plays in the evening.\n\n'.repeat(30)} style={{ padding: 20 }} />
  </TabScrollView>
)

const tabs = [
  { name: 'posts', titleTx: 'common.posts', element: rows('Post', 60) },
  { name: 'events', titleTx: 'common.events', element: rows('Event', 3) },
  { name: 'about', titleTx: 'common.about', element: about },
] as const

const Title = ({ scrollY }: { scrollY: SharedValue<number> | null }) => {
  const fade = useAnimatedStyle(() => ({ opacity: scrollY ? clamp((scrollY.value - 50) / 125, 0, 1) : 0 }))
  return (
    <Animated.View style={[{ alignItems: 'center', padding: 12 }, fade]}>
      <Text text="nightowl" fontPreset="CALLOUT_MEDIUM" />
    </Animated.View>
  )
}

const Profile = () => {
  const [currentTabScrollY, setCurrentTabScrollY] = useState<SharedValue<number> | null>(null)
  return (
    <CollapsibleTabViewContext value={{ currentTabScrollY, setCurrentTabScrollY }}>
      <Title scrollY={currentTabScrollY} />
      <CollapsibleTabView
        tabs={tabs}
        tabsContainerProps={{
          renderHeader: () => (
            <FlexView flexDirection="column" alignItems="center" style={{ gap: 12, padding: 20 }}>
              <Avatar size={72} altString="nightowl" />
              <Text text="Up for anything after ten" />
              <Button text="Add friend" preset="round_small" />
            </FlexView>
          ),
        }}
      />
    </CollapsibleTabViewContext>
  )
}

export default () => (
  <Sample
    name="The header goes, the tabs stay; each tab keeps its place"
    height={660}
    style={{ marginHorizontal: -16 }}
  >
    <Profile />
  </Sample>
)
