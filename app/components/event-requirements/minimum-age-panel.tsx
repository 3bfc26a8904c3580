import { AGE_VERIFICATION_BOTTOMSHEET } from 'app/models/age-verification-store/age-verification-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { EventRequirementPanel, type RequirementPanelProps } from './event-requirement-panel'

export const EventRequirementMinimumAgePanel = observer(function EventRequirementMinimumAgePanel({
  requirement: { event_id, title, sub_title, status },
  onPress,
}: RequirementPanelProps) {
  const { ageVerificationStore, bottomSheetStore, eventStore } = useStores()
  const { status: ageStatus } = ageVerificationStore
  // It may be met once the age is known.
  useEffect(() => void eventStore.getEvent(event_id)?.fetchEventRequirements(false), [eventStore, event_id, ageStatus])

  const isMet = status === 'fulfilled'
  return (
    <EventRequirementPanel
      status={status}
      titleText={title}
      subTitleText={sub_title}
      disabled={isMet && !onPress}
      onPress={() => {
        onPress?.()
        if (isMet) return
        ageVerificationStore.setAgeVerificationPurpose('event')
        bottomSheetStore.openSheet(AGE_VERIFICATION_BOTTOMSHEET)
      }}
    />
  )
})
