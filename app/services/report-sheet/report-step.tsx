import { Headline } from 'app/design-system/components/atoms/headline'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Line } from 'app/design-system/components/atoms/line'
import { Text, type TextProps } from 'app/design-system/components/atoms/text'
import { translate } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface ReportStepProps extends Pick<TextProps, 'tx' | 'txOptions'> {
  onPressBack: () => void
  children: ReactNode
}

const TOUCH = 30

/** The frame of a step: its title with a way back, above the content. */
export const ReportStep = ({ onPressBack, children, ...title }: ReportStepProps) => (
  <View style={[styles.step, { paddingBottom: useSafeAreaInsets().bottom }]}>
    <View style={styles.header}>
      <IconButton
        icon="grayCarrotLeft"
        size={15}
        hitSlop={TOUCH}
        onPress={onPressBack}
        accessibilityLabel={translate('common.back')}
        containerStyle={styles.back}
      />
      <Headline key={title.tx} isStep>
        <Text {...title} fontPreset="BODY_MEDIUM" textAlign="center" numberOfLines={2} />
      </Headline>
    </View>
    <Line />
    {children}
  </View>
)

const styles = StyleSheet.create({
  step: { flex: 1 },
  header: {
    justifyContent: 'center',
    paddingTop: moderateScale(4),
    paddingBottom: moderateScale(14),
    paddingHorizontal: moderateScale(50),
  },
  back: {
    position: 'absolute',
    left: moderateScale(20),
    top: 0,
    bottom: moderateScale(10),
    justifyContent: 'center',
    zIndex: 1,
  },
})
