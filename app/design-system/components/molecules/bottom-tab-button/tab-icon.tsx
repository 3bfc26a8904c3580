import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { BadgedView } from '../../atoms/badged-view'
import { Icon, type IconKey } from '../../atoms/icon'

const icons = {
  home: { icon: 'home', size: 21 },
  discover: { icon: 'discover', size: 21 },
  events: { icon: 'calendar', size: 23 },
  messages: { icon: 'speechFill', size: 21 },
} as const satisfies Record<string, { icon: IconKey; size: number }>

export const TabIcon = observer(function TabIcon({
  tab,
  isSelected,
}: {
  tab: keyof typeof icons
  isSelected: boolean
}) {
  const { directMessageStore } = useStores()
  return (
    <View testID={`TabBar.${tab}`}>
      <BadgedView
        count={tab === 'messages' ? directMessageStore.unreadCount.unreadContextCount : 0}
        offset={{ top: '-30%', left: '50%' }}
      >
        <Icon {...icons[tab]} color={isSelected ? 'tolvaBlue' : 'grey'} />
      </BadgedView>
    </View>
  )
})
