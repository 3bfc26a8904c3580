import { Button } from 'app/components/legacy/button'
import { Text } from 'app/components/legacy/text'
import { SheetFooter } from 'app/components/sheet-footer'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import type { TxKey } from 'app/i18n/translate'
import { color } from 'app/theme'
import { StyleSheet, View } from 'react-native'

interface StepFooterProps {
  onPressBack?: () => void
  tx: TxKey
  onPress: () => void
  disabled: boolean
  loading?: boolean
}

/** Back button on the left, next button in the middle. */
export const StepFooter = ({ onPressBack, ...next }: StepFooterProps) => (
  <SheetFooter>
    <View style={styles.side}>
      {onPressBack ? (
        <PressableOpacity hitSlop={10} onPress={onPressBack}>
          <Text tx="common.back" weight="bold" size={14} color={color.dim} />
        </PressableOpacity>
      ) : null}
    </View>
    <Button {...next} style={styles.next} />
    <View style={styles.side} />
  </SheetFooter>
)

const styles = StyleSheet.create({
  side: { flex: 1, alignItems: 'flex-start' },
  next: { width: 200, height: 50, borderRadius: 25 },
})
