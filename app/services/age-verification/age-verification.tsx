import { SheetFooter } from 'app/components/sheet-footer'
import { Button } from 'app/design-system/components/atoms/button'
import { Line } from 'app/design-system/components/atoms/line'
import { Text } from 'app/design-system/components/atoms/text'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { UserAgeVerificationStatuses } from 'app/models/age-verification-store/age-verification-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { Reachable } from 'app/platform/accessibility/reachable'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useVerifyAge } from './use-verify-age'

const explanations = {
  general: 'ageVerification.detailsTextGeneral',
  community: 'ageVerification.detailsTextCommunity',
  event: 'ageVerification.detailsTextEvent',
} as const

export const AgeVerification = observer(() => {
  const { ageVerificationStore } = useStores()
  const { status, ageVerificationPurpose, getAgeVerificationStatus } = ageVerificationStore
  const { openScanner, isSending, scanner, isTyped } = useVerifyAge()
  /** Users can correct a typed birthday, but scanning a document again wouldn't change the result. */
  const canTry =
    status === UserAgeVerificationStatuses.UNVERIFIED ||
    (isTyped && status === UserAgeVerificationStatuses.NOT_ELIGIBLE)
  useEffect(() => void getAgeVerificationStatus(), [getAgeVerificationStatus])

  return (
    <View style={styles.sheet}>
      <Reachable isReachable={!scanner} style={styles.sheet}>
        <Text
          tx="ageVerification.bottomSheetTitle"
          fontPreset="BODY_MEDIUM"
          textAlign="center"
          accessibilityRole="header"
          style={styles.title}
        />
        <Line />
        <BottomSheetScrollView contentContainerStyle={styles.content}>
          <Text tx="common.details" fontPreset="BODY_MEDIUM" />
          <Text tx={explanations[ageVerificationPurpose]} fontPreset="SMALL_BOOK" />
          <Text tx="ageVerification.acceptedIDs" fontPreset="SMALL_MEDIUM" style={styles.documents} />
          <Text tx="ageVerification.driversLicense" fontPreset="SMALL_BOOK" />
          <Text tx="ageVerification.stateID" fontPreset="SMALL_BOOK" />
          <Text tx="ageVerification.militaryID" fontPreset="SMALL_BOOK" />
          <Text tx="ageVerification.yourPrivacyMatters" fontPreset="BODY_MEDIUM" style={styles.privacy} />
          <Text tx="ageVerification.yourPrivacyMattersText" fontPreset="SMALL_BOOK" />
        </BottomSheetScrollView>
        {isSending || canTry ? (
          <SheetFooter>
            <Button tx="ageVerification.verifyNow" loading={isSending} onPress={openScanner} />
          </SheetFooter>
        ) : null}
      </Reachable>
      {scanner}
    </View>
  )
})

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  title: { paddingTop: moderateScale(4), paddingBottom: moderateScale(14), paddingHorizontal: moderateScale(20) },
  content: { gap: moderateScale(6), padding: moderateScale(20) },
  documents: { marginTop: moderateScale(12) },
  privacy: { marginTop: moderateScale(18) },
})
