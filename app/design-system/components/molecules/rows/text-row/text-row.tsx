import { type Prefixed, partProps } from 'app/design-system/prefixed-props'
import { moderateScale } from 'app/theme/scale'
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native'
import { Icon, type IconKey } from '../../../atoms/icon'
import { Image, type ImageSource } from '../../../atoms/image'
import { PressableOpacity, type PressableOpacityProps } from '../../../atoms/pressable-opacity'
import { Text, type TextProps } from '../../../atoms/text'
import { styles } from './text-row.styles'

type Words = Pick<TextProps, 'text' | 'tx' | 'txOptions'>
type Font = Pick<TextProps, 'fontPreset' | 'fontFamily' | 'fontSize' | 'style'>
type Line = Words & Font & Pick<TextProps, 'numberOfLines' | 'color'>

export type TextRowProps = Prefixed<'title' | 'subTitle', Line> &
  Prefixed<'right', Words> &
  Prefixed<'rightText', Font> &
  Pick<PressableOpacityProps, 'activeOpacity' | 'accessibilityRole' | 'aria-checked'> & {
    /** Without it the row isn't pressable. */
    onPress?: () => void
    disabled?: boolean
    containerStyle?: StyleProp<ViewStyle>
    leftImgSource?: ImageSource | null
    leftImgSize?: number
    leftImgStyle?: StyleProp<ImageStyle>
    rightIcon?: IconKey
    rightIconSize?: number
    rightIconStyle?: StyleProp<ImageStyle>
    /** Prefix for the test ids of its parts: "id.Text.Title". */
    testID?: string
  }

/** A menu row. */
export function TextRow(props: TextRowProps) {
  const { onPress, disabled, activeOpacity, accessibilityRole = 'button', testID } = props
  const box = [styles.row, props.containerStyle]
  if (!onPress) {
    return (
      <View style={box}>
        <Content {...props} />
      </View>
    )
  }
  return (
    <PressableOpacity
      {...{ onPress, disabled, activeOpacity, accessibilityRole }}
      aria-checked={props['aria-checked']}
      style={box}
      testID={testID && `${testID}.Pressable`}
    >
      <Content {...props} />
    </PressableOpacity>
  )
}

function Content(props: TextRowProps) {
  const { leftImgSource, leftImgSize = 24, rightIcon, rightIconSize = 15, testID } = props
  const side = moderateScale(leftImgSize)
  return (
    <>
      {leftImgSource ? (
        <Image source={leftImgSource} style={[styles.picture, { width: side, height: side }, props.leftImgStyle]} />
      ) : null}
      <View style={styles.texts}>
        <RowLine fontSize="callOut" {...partProps<Line>(props, 'title')} testID={testID && `${testID}.Text.Title`} />
        <RowLine
          fontSize="subBody"
          color="lightGrey"
          {...partProps<Line>(props, 'subTitle')}
          testID={testID && `${testID}.Text.SubTitle`}
        />
      </View>
      <RowLine
        text={props.rightText}
        tx={props.rightTx}
        txOptions={props.rightTxOptions}
        fontPreset={props.rightTextFontPreset}
        fontFamily={props.rightTextFontFamily ?? 'book'}
        fontSize={props.rightTextFontSize ?? 'subBody'}
        style={[styles.rightText, props.rightTextStyle]}
        testID={testID && `${testID}.Text.Right`}
      />
      {rightIcon ? <Icon icon={rightIcon} size={rightIconSize} style={props.rightIconStyle} /> : null}
    </>
  )
}

const RowLine = (line: Line & Pick<TextProps, 'testID'>) =>
  line.text || line.tx ? <Text fontFamily="book" numberOfLines={1} {...line} /> : null
