import {
  StickyTabViewScreen,
  StickyTabViewScreenContext,
  useStickyTabs,
} from 'app/design-system/components/atoms/sticky-tab-view-screen'
import { translate } from 'app/i18n/translate'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { FeedTab } from './feed-tab'
import { GroupHeader } from './group-header'
import { GroupInfo } from './group-info'
import { GroupScreenTabContext } from './group-screen-tab-context'
import { MoreTab } from './more-tab'
import { useGroupLobby } from './use-group-lobby'
import { useGroupPage } from './use-group-page'

/** The page of one group, for its members. */
export const GroupScreen = observer(function GroupScreen({ route, navigation }: ScreenProps<'groupScreen'>) {
  const { groupId } = route.params
  const { group, notice } = useGroupPage(groupId, navigation)
  const tabs = useStickyTabs()
  const { createLobbyFromGroup, sheet } = useGroupLobby(group)
  if (notice) return notice
  return (
    <GroupScreenTabContext value={createLobbyFromGroup}>
      <StickyTabViewScreenContext value={tabs}>
        <StickyTabViewScreen
          swipeEnabled={false}
          header={<GroupHeader groupId={groupId} group={group} scroll={tabs.scroll.current} />}
          topContent={<GroupInfo groupId={groupId} group={group} />}
          tabs={[
            { name: 'group.feed', title: translate('groupScreen.feed'), component: FeedTab },
            { name: 'group.more', title: translate('groupScreen.more'), component: MoreTab },
          ]}
        />
        {sheet}
      </StickyTabViewScreenContext>
    </GroupScreenTabContext>
  )
})
