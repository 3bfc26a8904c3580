import { BeingBuilt } from 'app/components/being-built'
import { TabScrollView } from 'app/design-system/components/molecules/collapsible-tab-view'
import { View } from 'react-native'

export const EventResults = () => (
  <TabScrollView>
    <View>
      <BeingBuilt tx="beingBuilt.page" />
    </View>
  </TabScrollView>
)
