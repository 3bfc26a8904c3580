import { translate } from 'app/i18n/translate'
import type { ReactNode } from 'react'
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { IconButton } from '../../atoms/icon-button'
import { Text, type TextProps } from '../../atoms/text'
import { BlurModal, type BlurModalProps } from './blur-modal'
import { styles } from './blur-modal-box.styles'

type BlurModalBoxProps = BlurModalProps & {
  titleText?: string
  titleTx?: TextProps['tx']
  titleTxOptions?: TextProps['txOptions']
  titleStyle?: StyleProp<TextStyle>
  showClose?: boolean
  closeOnPress?: () => void
  boxStyle?: StyleProp<ViewStyle>
  /** Rendered between the dimmed screen and the box. */
  siblingComponent?: ReactNode
}

export const BlurModalBox = ({
  titleText,
  titleTx,
  titleTxOptions,
  titleStyle,
  showClose = true,
  closeOnPress,
  boxStyle,
  siblingComponent,
  children,
  ...modal
}: BlurModalBoxProps) => (
  <BlurModal {...modal}>
    {siblingComponent}
    <View style={[styles.box, boxStyle]}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        {titleText || titleTx ? (
          <Text
            text={titleText}
            tx={titleTx}
            txOptions={titleTxOptions}
            fontFamily="bold"
            fontSize="heading"
            textAlign="center"
            style={titleStyle}
          />
        ) : null}
        {children}
      </ScrollView>
      {showClose ? (
        <IconButton
          icon="x"
          size={20}
          color="grey"
          hitSlop={30}
          onPress={closeOnPress}
          accessibilityLabel={translate('common.close')}
          containerStyle={styles.close}
        />
      ) : null}
    </View>
  </BlurModal>
)
