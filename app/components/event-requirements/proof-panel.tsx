import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { EventRequirementPanel, type RequirementPanelProps } from './event-requirement-panel'

interface ProofPanelProps extends RequirementPanelProps {
  /** What the user has provided so far. Each change reloads the requirements, since this one may be met. */
  given: string | number | null | undefined
  /** Starts the proof. Not called once the requirement is met. */
  prove: () => void
}

/** A requirement that the user meets elsewhere in the app. */
export const ProofPanel = observer(function ProofPanel({ requirement, onPress, given, prove }: ProofPanelProps) {
  const { event_id, title, sub_title, status } = requirement
  const { eventStore } = useStores()
  useEffect(() => void eventStore.getEvent(event_id)?.fetchEventRequirements(false), [eventStore, event_id, given])

  const isMet = status === 'fulfilled'
  return (
    <EventRequirementPanel
      status={status}
      titleText={title}
      subTitleText={sub_title}
      disabled={isMet && !onPress}
      onPress={onPress}
      act={() => !isMet && prove()}
    />
  )
})
