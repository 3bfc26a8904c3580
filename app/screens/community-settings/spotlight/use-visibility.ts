import type { SpotlightGroupsRecord } from 'app/api/records/community-settings'
import { useTask } from 'app/dialogs/use-task'
import { useStores } from 'app/models/root-store/root-store-context'
import { useState } from 'react'

const none: SpotlightGroupsRecord = { spotlightGroups: {}, allMembersVisible: false }

/** Which parts of the spotlight the community's page shows. Switches show their new state while it is being saved. */
export function useVisibility(communityId: string) {
  const { communitySettingsStore: store } = useStores()
  const { run, isBusy } = useTask()
  const [wanted, setWanted] = useState<SpotlightGroupsRecord>()
  const settings = wanted ?? store.communitySpotlightGroups ?? none

  const send = async (changed: SpotlightGroupsRecord) => {
    setWanted(changed)
    await run(() => store.updateCommunitySpotlightGroups(communityId, changed))
    setWanted(undefined)
  }
  return {
    isBusy,
    isAllVisible: settings.allMembersVisible,
    showAll: (allMembersVisible: boolean) => void send({ ...settings, allMembersVisible }),
    groupOf: (key: string) => settings.spotlightGroups[key],
    showGroup(key: string, visible: boolean) {
      const title = settings.spotlightGroups[key]?.title ?? ''
      void send({ ...settings, spotlightGroups: { ...settings.spotlightGroups, [key]: { title, visible } } })
    },
  }
}
