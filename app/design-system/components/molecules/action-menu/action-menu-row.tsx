import { View } from 'react-native'
import { Icon } from '../../atoms/icon'
import { Image } from '../../atoms/image'
import { PressableOpacity } from '../../atoms/pressable-opacity'
import { Text } from '../../atoms/text'
import { styles } from './action-menu.styles'
import type { ActionMenuItemType } from './action-menu.types'

export const ActionMenuRow = (item: ActionMenuItemType) => (
  <PressableOpacity
    onPress={item.onPress}
    disabled={!item.onPress || item.disabled}
    style={item.disabled && styles.disabled}
    accessibilityLabel="ActionMenu.PO"
  >
    <View style={[styles.row, item.containerStyle]}>
      {item.leftIcon ? (
        <Icon
          icon={item.leftIcon}
          size={item.leftIconSize ?? 20}
          color={item.leftIconColor ?? 'black'}
          style={[styles.leftIcon, item.leftIconStyle]}
          containerStyle={item.leftIconContainerStyle}
        />
      ) : null}
      {item.leftImgSource ? <Image source={item.leftImgSource} style={[styles.picture, item.leftImgStyle]} /> : null}
      <View style={styles.texts}>
        {item.titleText || item.titleTx ? (
          <Text
            text={item.titleText}
            tx={item.titleTx}
            txOptions={item.titleTxOptions}
            fontPreset={item.titleFontPreset ?? 'BODY_BOOK'}
            fontFamily={item.titleFontFamily}
            fontSize={item.titleFontSize}
            numberOfLines={item.titleNumberOfLines ?? 1}
            style={item.titleStyle}
          />
        ) : null}
        {item.subTitleText || item.subTitleTx ? (
          <Text
            text={item.subTitleText}
            tx={item.subTitleTx}
            txOptions={item.subTitleTxOptions}
            fontPreset={item.subTitleFontPreset ?? 'SUBBODY_BOOK'}
            fontFamily={item.subTitleFontFamily}
            fontSize={item.subTitleFontSize}
            numberOfLines={item.subTitleNumberOfLines ?? 1}
            color="grey"
            style={[styles.subTitle, item.subTitleStyle]}
          />
        ) : null}
      </View>
      {item.rightIcon ? (
        <Icon
          icon={item.rightIcon}
          size={item.rightIconSize ?? 14}
          color={item.rightIconColor ?? 'black'}
          style={item.rightIconStyle}
          containerStyle={item.rightIconContainerStyle}
        />
      ) : null}
    </View>
  </PressableOpacity>
)
