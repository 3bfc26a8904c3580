import { helpArticleUrls } from 'app/config/links'
import { Button } from 'app/design-system/components/atoms/button'
import { TextLink } from 'app/design-system/components/atoms/text-link'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

interface ReportStepFooterProps {
  disabled: boolean
  onPress: () => void
}

export const ReportStepFooter = ({ disabled, onPress }: ReportStepFooterProps) => (
  <View style={styles.footer}>
    <Button preset="round_large" tx="reportSheet.confirmReport" {...{ disabled, onPress }} />
    <LearnMore />
  </View>
)

export const LearnMore = () => <TextLink tx="common.learnMore" url={helpArticleUrls.safetySecurity} />

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: moderateScale(14), padding: moderateScale(16) },
})
