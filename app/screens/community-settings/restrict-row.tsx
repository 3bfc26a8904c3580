import { LabelRow, SwitchRow } from 'app/design-system/components/molecules/rows'
import { useTask } from 'app/dialogs/use-task'
import type { Community } from 'app/models/community-store/community'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'

/** Shows the new position while it is sent, then what the server holds. */
export const RestrictRow = observer(({ community }: { community: Community }) => {
  const { communitySettingsStore } = useStores()
  const { run, isBusy } = useTask()
  const [wanted, setWanted] = useState<boolean>()

  const restrict = async (isPrivate: boolean) => {
    setWanted(isPrivate)
    const changes = { community_id: community.id, is_private: Number(isPrivate) }
    await run(() => communitySettingsStore.updateCommunity(changes))
    setWanted(undefined)
  }
  return (
    <>
      <SwitchRow
        titleTx="communitySettings.restrictToMembers"
        value={wanted ?? Boolean(community.is_private)}
        onChange={(isPrivate) => void restrict(isPrivate)}
        disabled={isBusy}
      />
      <LabelRow tx="communitySettings.restrictToMembersLabel" />
    </>
  )
})
