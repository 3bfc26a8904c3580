import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { AGE_VERIFICATION_BOTTOMSHEET } from 'app/models/age-verification-store/age-verification-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { SettingsRow } from './settings-row'

const answers = {
  unverified: { rightTx: 'common.verify', rightTextStyle: { color: palette.lightBlue } },
  pending: { rightTx: 'common.pending', rightTextStyle: { color: palette.cautionYellow } },
  verified: { rightTx: 'common.verified', rightTextStyle: { color: palette.onlineGreen } },
} as const

export const VerifyAgeRow = observer(() => {
  const { featureFlagStore } = useStores()
  return featureFlagStore.getFeatureFlagBoolean('showAgeVerificationSettingsRow') ? <Row /> : null
})

const Row = observer(() => {
  const { ageVerificationStore, bottomSheetStore } = useStores()
  const { status, showAgeVerificationStatus } = ageVerificationStore
  useEffect(() => void showAgeVerificationStatus(), [showAgeVerificationStatus])
  return (
    <>
      <SpacerRow />
      <SettingsRow
        titleTx="settings.verifyYourAge"
        {...answers[status as keyof typeof answers]}
        disabled={status === 'verified'}
        onPress={() => bottomSheetStore.openSheet(AGE_VERIFICATION_BOTTOMSHEET)}
      />
    </>
  )
})
