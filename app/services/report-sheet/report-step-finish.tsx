import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Loader } from 'app/design-system/components/atoms/loader'
import { Text } from 'app/design-system/components/atoms/text'
import { moderateScale } from 'app/theme/scale'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { use, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { ReportMenuContext } from './report-menu-context'
import { LearnMore } from './report-step-footer'

const THANKS_SHOWN = 3000

export const ReportStepFinish = ({ isSent }: { isSent: boolean }) => (
  <View style={styles.step}>{isSent ? <Thanks /> : <Loader size={40} />}</View>
)

const Thanks = () => {
  const closeSheet = useStableCallback(use(ReportMenuContext).closeSheet)
  useEffect(() => {
    const timer = setTimeout(() => closeSheet(), THANKS_SHOWN)
    return () => clearTimeout(timer)
  }, [])
  return (
    <>
      <Icon icon="check" size={30} />
      <Announcement style={styles.words}>
        <Text tx="reportSheet.thankYouTitle" fontPreset="BODY_MEDIUM" textAlign="center" />
        <Text tx="reportSheet.thankYouSubtitle" fontPreset="SUBBODY_BOOK" textAlign="center" />
      </Announcement>
      <LearnMore />
    </>
  )
}

const styles = StyleSheet.create({
  step: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(16),
    padding: moderateScale(20),
  },
  words: { gap: moderateScale(8) },
})
