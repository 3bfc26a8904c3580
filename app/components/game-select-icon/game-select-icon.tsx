import { Image, type ImageSource } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { type TxKey, txOrTextToText } from 'app/i18n/translate'
import { circle } from 'app/theme/circle'
import { observer } from 'mobx-react-lite'
import { type ComponentProps, useState } from 'react'
import { type ImageStyle, type StyleProp, type TextStyle, View } from 'react-native'
import { Text } from '../legacy/text'
import { checkMark, removeMark } from './assets'
import { styles } from './game-select-icon.styles'

interface GameSelectIconProps extends ComponentProps<typeof View> {
  gameId?: string
  onSelectChange?: (gameId: string | undefined, isSelected: boolean) => void
  iconSource?: ImageSource | null
  /** Shown when the picture is missing or fails to load. */
  fallbackIconSource?: ImageSource
  /** Diameter. */
  iconSize?: number
  iconStyle?: StyleProp<ImageStyle>
  text?: string | null
  tx?: TxKey
  /** The caption while selected. */
  selectedText?: string
  selectedTx?: TxKey
  textStyle?: StyleProp<TextStyle>
  textNumberLines?: number
  secondText?: string
  secondTextStyle?: StyleProp<TextStyle>
  /** Set when the parent controls the selection. */
  selectedOverride?: boolean
  selectedCheckMarkSource?: ImageSource
  /** Selected items can be removed; the others are dimmed. */
  removeMode?: boolean
  /** Never shows the selection mark. */
  isButton?: boolean
  disabled?: boolean
  disabledButton?: boolean
}

/** A round picture with a caption, to select a game or a group member. */
export const GameSelectIcon = observer(function GameSelectIcon({
  gameId,
  onSelectChange,
  iconSource,
  fallbackIconSource,
  iconSize,
  iconStyle,
  text,
  tx,
  selectedText,
  selectedTx,
  textStyle,
  textNumberLines,
  secondText,
  secondTextStyle,
  selectedOverride,
  selectedCheckMarkSource = checkMark,
  removeMode = false,
  isButton = false,
  disabled = false,
  disabledButton = false,
  style,
  ...box
}: GameSelectIconProps) {
  const [isHeldSelected, setIsHeldSelected] = useState(false)
  const [failedSource, setFailedSource] = useState<typeof iconSource>()
  const isSelected = selectedOverride ?? isHeldSelected
  const ownCaption = isSelected && txOrTextToText({ tx: selectedTx, text: selectedText })
  const caption = ownCaption || txOrTextToText({ tx, text })

  const press = () => {
    setIsHeldSelected(!isHeldSelected)
    onSelectChange?.(gameId, !isHeldSelected)
  }
  return (
    <View {...box} style={[styles.icon, (disabledButton || (removeMode && !isSelected)) && styles.dimmed, style]}>
      <PressableOpacity disabled={disabled} onPress={press} aria-selected={isSelected} accessibilityLabel={caption}>
        <Image
          source={iconSource && iconSource !== failedSource ? iconSource : fallbackIconSource}
          onError={() => setFailedSource(iconSource)}
          style={[
            styles.picture,
            isSelected && styles.selected,
            iconStyle,
            iconSize ? circle(iconSize) : null,
            removeMode && styles.removable,
          ]}
        />
        {isSelected && !isButton ? (
          <Image source={removeMode ? removeMark : selectedCheckMarkSource} style={styles.mark} />
        ) : null}
      </PressableOpacity>
      <Text
        aria-hidden // the button has the same name
        text={caption}
        {...(!disabled && { onPress: press, selectable: false })} // a double press would select a word
        numberOfLines={textNumberLines}
        maxFontSizeMultiplier={1.15}
        style={[styles.caption, textStyle]}
      />
      {secondText ? <Text preset="label" text={secondText} align="center" style={secondTextStyle} /> : null}
    </View>
  )
})
