import { Button } from 'app/components/button'
import { Text } from 'app/components/text'
import { FooterGradient } from 'app/design-system/components/atoms/footer-gradient'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import type { TxKey } from 'app/i18n/translate'
import { color, spacing } from 'app/theme'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface StepFooterProps {
  onPressBack?: () => void
  tx: TxKey
  onPress: () => void
  disabled: boolean
  loading?: boolean
}

/** Back on the left, on in the middle. */
export const StepFooter = ({ onPressBack, ...next }: StepFooterProps) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <FooterGradient style={[styles.footer, { paddingBottom: bottom + spacing[4] }]}>
      <View style={styles.side}>
        {onPressBack ? (
          <PressableOpacity hitSlop={10} onPress={onPressBack}>
            <Text tx="common.back" weight="bold" size={14} color={color.dim} />
          </PressableOpacity>
        ) : null}
      </View>
      <Button {...next} style={styles.next} />
      <View style={styles.side} />
    </FooterGradient>
  )
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', paddingTop: spacing[2], paddingHorizontal: spacing[4] },
  side: { flex: 1, alignItems: 'flex-start' },
  next: { width: 200, height: 50, borderRadius: 25 },
})
