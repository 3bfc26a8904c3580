import { ActionMenu } from 'app/components/action-menu'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import type { LobbyPerson } from 'app/models/lobby-store/lobby-views'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { getMemberActions } from './member-actions'
import { PersonHead } from './person-head'
import { PersonRow } from './person-row'
import { VolumeSlider } from './volume-slider'

export interface MemberDetailsProps {
  member: LobbyPerson
  close(): void
  goBack(): void
  showEndorse(member: LobbyPerson): void
}

export const LobbyMemberDetails = observer((props: MemberDetailsProps) => {
  const stores = useStores()
  const { member, goBack } = props
  return (
    <BottomSheetScrollView>
      <PersonHead goBack={goBack}>
        <PersonRow person={member} />
      </PersonHead>
      {stores.voiceStore.audioStateForUser(member.user_id) ? <VolumeSlider userId={member.user_id} /> : null}
      <ActionMenu actions={getMemberActions(stores, props)} />
    </BottomSheetScrollView>
  )
})
