import { Text } from 'app/components/legacy/text'
import { TextField } from 'app/components/legacy/text-field'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

interface QuestionFieldProps {
  question: string
  /** If empty, the answer is free text. */
  options: readonly string[]
  answer: string
  onChange: (answer: string) => void
}

export function QuestionField({ question, options, answer, onChange }: QuestionFieldProps) {
  const menu = useSheetRef()
  const open = () => {
    hideKeyboard()
    menu.current?.present()
  }
  if (!options.length)
    return (
      <View style={styles.question}>
        <Text preset="secondary" text={question} />
        <TextField preset="round" value={answer} onChangeText={onChange} accessibilityLabel={question} />
      </View>
    )
  return (
    <View style={styles.question}>
      <Text preset="secondary" text={question} />
      <PressableOpacity onPress={open} accessibilityLabel={`${question} ${answer}`}>
        <View style={styles.shown} aria-hidden>
          <TextField preset="round" value={answer} editable={false} />
        </View>
      </PressableOpacity>
      <ActionMenu
        sheetRef={menu}
        actionMenuTitle={question}
        menuItems={options.map((option) => ({
          titleText: option,
          rightIcon: option === answer ? 'check' : undefined,
          onPress: () => {
            onChange(option)
            menu.current?.dismiss()
          },
        }))}
      />
    </View>
  )
}

const styles = StyleSheet.create({ question: { gap: moderateScale(6) }, shown: { pointerEvents: 'none' } })
