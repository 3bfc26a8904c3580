import { BeingBuilt } from 'app/components/being-built'
import { TabScrollView } from 'app/design-system/components/molecules/collapsible-tab-view'

export const EventResults = () => (
  <TabScrollView>
    <BeingBuilt tx="beingBuilt.page" />
  </TabScrollView>
)
