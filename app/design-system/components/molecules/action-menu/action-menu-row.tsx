import { partProps } from 'app/design-system/prefixed-props'
import { View } from 'react-native'
import { Icon } from '../../atoms/icon'
import { Image } from '../../atoms/image'
import { PressableOpacity } from '../../atoms/pressable-opacity'
import { Text } from '../../atoms/text'
import { styles } from './action-menu.styles'
import type { ActionMenuIcon, ActionMenuItemType, ActionMenuText } from './action-menu.types'

export function ActionMenuRow(item: ActionMenuItemType) {
  const title = partProps<ActionMenuText>(item, 'title')
  const subTitle = partProps<ActionMenuText>(item, 'subTitle')
  const leftIcon = partProps<ActionMenuIcon>(item, 'leftIcon')

  return (
    <PressableOpacity
      onPress={item.onPress}
      disabled={!item.onPress || item.disabled}
      aria-selected={item.isSelected}
      testID="ActionMenu.PO"
      style={item.disabled && styles.disabled}
    >
      <View style={[styles.row, item.containerStyle]}>
        {item.leftIcon ? (
          <Icon size={20} color="black" {...leftIcon} icon={item.leftIcon} style={[styles.leftIcon, leftIcon.style]} />
        ) : null}
        {item.leftImgSource ? <Image source={item.leftImgSource} style={[styles.picture, item.leftImgStyle]} /> : null}
        <View style={styles.texts}>
          {title.text || title.tx ? <Text fontPreset="BODY_BOOK" numberOfLines={1} {...title} /> : null}
          {subTitle.text || subTitle.tx ? (
            <Text
              fontPreset="SUBBODY_BOOK"
              numberOfLines={1}
              color="grey"
              {...subTitle}
              style={[styles.subTitle, subTitle.style]}
            />
          ) : null}
        </View>
        {item.rightIcon ? (
          <Icon size={14} color="black" {...partProps<ActionMenuIcon>(item, 'rightIcon')} icon={item.rightIcon} />
        ) : null}
      </View>
    </PressableOpacity>
  )
}
