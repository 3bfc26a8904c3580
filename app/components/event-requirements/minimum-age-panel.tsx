import { AGE_VERIFICATION_BOTTOMSHEET } from 'app/models/age-verification-store/age-verification-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import type { RequirementPanelProps } from './event-requirement-panel'
import { ProofPanel } from './proof-panel'

export const EventRequirementMinimumAgePanel = observer(function EventRequirementMinimumAgePanel(
  props: RequirementPanelProps,
) {
  const { ageVerificationStore, bottomSheetStore } = useStores()
  const verify = () => {
    ageVerificationStore.setAgeVerificationPurpose('event')
    bottomSheetStore.openSheet(AGE_VERIFICATION_BOTTOMSHEET)
  }
  return <ProofPanel {...props} given={ageVerificationStore.status} prove={verify} />
})
