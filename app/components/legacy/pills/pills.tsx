import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { translate } from 'app/i18n/translate'
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { Icon, type IconName } from '../icon'
import { Text } from '../text'
import { styles } from './pills.styles'

export interface Pill {
  key: string
  text: string
}

export interface PillsProps {
  pills: readonly Pill[]
  selectedPillIndex?: number
  onPillSelected?: (index: number) => void
  containerStyle?: StyleProp<ViewStyle>
  pillStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /** Shown in every pill. */
  rightIcon?: IconName
  /** Wraps into rows instead of scrolling sideways. */
  wrapPills?: boolean
  testID?: string
}

/** At most one pill is selected; the parent holds the selection. */
export function Pills({
  pills,
  selectedPillIndex,
  onPillSelected,
  containerStyle,
  pillStyle,
  textStyle,
  rightIcon,
  wrapPills = false,
  testID,
}: PillsProps) {
  const isRemoval = rightIcon === 'x'
  const drawn = pills.map(({ key, text }, index) => {
    const isSelected = index === selectedPillIndex
    return (
      <PressableOpacity
        key={key}
        onPress={() => onPillSelected?.(index)}
        aria-selected={isRemoval ? undefined : isSelected}
        accessibilityLabel={isRemoval ? `${translate('common.remove')} ${text}` : undefined}
        testID={testID && `${testID}.TO`}
        style={[styles.pill, isSelected && styles.selectedPill, pillStyle]}
      >
        <Text
          text={text}
          size={14}
          weight="500"
          align="center"
          numberOfLines={1}
          testID={testID && `${testID}.TO.${text}`}
          style={[styles.text, isSelected && styles.selectedText, textStyle]}
        />
        {rightIcon ? <Icon icon={rightIcon} size={12} /> : null}
      </PressableOpacity>
    )
  })
  if (wrapPills) {
    return (
      <View testID={testID && `${testID}.WrapPills.FV`} style={[styles.wrapped, containerStyle]}>
        {drawn}
      </View>
    )
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.line}
      contentContainerStyle={[styles.lineContent, containerStyle]}
    >
      {drawn}
    </ScrollView>
  )
}
