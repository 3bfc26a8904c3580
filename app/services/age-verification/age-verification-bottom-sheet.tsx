import { BottomSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import { lazy } from 'app/lazy/lazy'
import { AGE_VERIFICATION_BOTTOMSHEET } from 'app/models/age-verification-store/age-verification-store'
import { useStores } from 'app/models/root-store/root-store-context'

const AgeVerification = lazy(() => import('./age-verification'), 'AgeVerification')

/** Explains why an age is required, and verifies it. Set the purpose in the store before opening the sheet. */
export const AgeVerificationBottomSheet = () => {
  const { ageVerificationStore } = useStores()
  return (
    <BottomSheet
      sheetID={AGE_VERIFICATION_BOTTOMSHEET}
      accessibilityLabel={translate('ageVerification.bottomSheetTitle')}
      onDismiss={() => ageVerificationStore.setAgeVerificationPurpose()}
    >
      <AgeVerification />
    </BottomSheet>
  )
}
