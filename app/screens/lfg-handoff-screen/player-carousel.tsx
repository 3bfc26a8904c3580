import { GameSelectIcon } from 'app/components/game-select-icon'
import { SnapScroll } from 'app/design-system/components/atoms/snap-scroll'
import type { LFGMemberEvent } from 'app/models/records/lfg-event'
import { useStores } from 'app/models/root-store/root-store-context'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'

interface Props {
  players: readonly LFGMemberEvent[]
  selected: number
  onSelect(index: number): void
}

/** The group's players. The one in the middle is selected. */
export const PlayerCarousel = observer(({ players, selected, onSelect }: Props) => {
  const { gameStore, lfgStore } = useStores()
  const preferences = gameStore.currentGamePreferences
  const itemWidth = usePageColumn().width / 3
  return (
    <SnapScroll
      pageWidth={itemWidth}
      onScroll={({ nativeEvent }) => onSelect(Math.round(nativeEvent.contentOffset.x / itemWidth))}
      style={{ width: '100%', flexGrow: 0 }}
    >
      <View />
      {players.map(({ lead_user_id, lead_user, character_key, role }, index) => {
        const isSelected = index === selected
        const part = preferences?.getCharacterLabel(character_key) || preferences?.getCurrentRoleSetRoleLabel(role)
        return (
          <GameSelectIcon
            key={lead_user_id}
            iconSource={lead_user?.profilePicUrl || undefined}
            fallbackIconSource={lfgStore.gamePlaceholderUri}
            iconSize={itemWidth < 120 ? 60 : 80}
            text={isSelected ? lead_user?.gamertag || lead_user?.username : ''}
            secondText={isSelected ? part : ''}
            textNumberLines={1}
            selectedOverride={false}
            disabled
          />
        )
      })}
      <View />
    </SnapScroll>
  )
})
