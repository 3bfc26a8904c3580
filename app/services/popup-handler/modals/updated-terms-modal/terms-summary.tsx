import type { LegalDocument } from 'app/config/links'
import { Button, Image, InfoBanner, Text, TextButton, TextCheckbox } from 'app/design-system'
import { SCREEN_HEIGHT } from 'app/platform/constants'
import { moderateScale } from 'app/theme/scale'
import { ScrollView, StyleSheet } from 'react-native'
import updatedTermsImage from './assets/updatedTermsImage.png'

interface Props {
  isChecked: boolean
  isSubmitting: boolean
  onCheck(isChecked: boolean): void
  onRead(document: LegalDocument): void
  onConfirm(): void
}

/** The checkbox and the button stay visible on small screens. */
export const TermsSummary = ({ isChecked, isSubmitting, onCheck, onRead, onConfirm }: Props) => (
  <>
    <ScrollView style={styles.scroll} contentContainerStyle={styles.content} alwaysBounceVertical={false}>
      <InfoBanner tx="updatedTermsPopUp.beforeYouCanProceed" />
      <Image source={updatedTermsImage} style={styles.picture} />
      <Text tx="updatedTermsPopUp.updatedTermsOfUse" fontPreset="HEADING_MEDIUM" textAlign="center" />
      <Text tx="updatedTermsPopUp.weEncourageYou" fontPreset="SMALL_BOOK" textAlign="center" style={styles.text} />
      <TextButton
        tx="updatedTermsPopUp.termsOfServiceBullet"
        color="lightBlue"
        disabled={isSubmitting}
        onPress={() => onRead('termsOfService')}
      />
      <TextButton
        tx="updatedTermsPopUp.privacyPolicyBullet"
        color="lightBlue"
        disabled={isSubmitting}
        onPress={() => onRead('privacyPolicy')}
      />
    </ScrollView>
    <TextCheckbox
      tx="updatedTermsPopUp.byCheckingThisBox"
      checked={isChecked}
      handleTouches={!isSubmitting}
      onChange={onCheck}
      containerStyle={styles.box}
    />
    <Button preset="round_large" tx="common.confirm" disabled={!isChecked} loading={isSubmitting} onPress={onConfirm} />
  </>
)

/** Smaller in low windows, to leave room for the text. */
const PICTURE = Math.min(moderateScale(100), SCREEN_HEIGHT * 0.12)

const styles = StyleSheet.create({
  scroll: { flex: 1, width: '100%' },
  content: { alignItems: 'center', gap: moderateScale(16), paddingBottom: moderateScale(16) },
  picture: { width: PICTURE, height: PICTURE, marginTop: PICTURE * 0.24 },
  text: { marginHorizontal: moderateScale(24) },
  box: { paddingVertical: moderateScale(16) },
})
