import { type ColorKey, palette } from 'app/theme/design-system'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '../../atoms/avatar'
import type { IconKey } from '../../atoms/icon'
import { Panel } from '../../molecules/panel'
import type { ObjectListItem } from './object-list-screen'

export type ObjectRowLook = {
  listType?: 'simple' | 'single-select' | 'multi-select'
  /** Right icon of every row in simple lists, otherwise only of unselected rows. */
  icon?: IconKey
  iconSize?: number
  iconStyle?: StyleProp<ImageStyle>
  selectedIcon?: IconKey
  selectedIconSize?: number
  selectedIconStyle?: StyleProp<ImageStyle>
  rowContainerStyle?: StyleProp<ViewStyle>
}

type StateIcon = { icon: IconKey; size: number; color: ColorKey }

const stateIcons: Record<'single-select' | 'multi-select', Record<'open' | 'selected', StateIcon>> = {
  'single-select': {
    open: { icon: 'checkOutline', size: 18, color: 'tolvaBlue' },
    selected: { icon: 'check', size: 18, color: 'tolvaBlue' },
  },
  'multi-select': {
    open: { icon: 'lonePlus', size: 16, color: 'lightGrey' },
    selected: { icon: 'checkLine', size: 14, color: 'onlineGreen' },
  },
}

type ObjectRowProps = ObjectRowLook & { item: ObjectListItem; isSelected: boolean; onPress?: () => void }

export function ObjectRow({ item, isSelected, onPress, rowContainerStyle, ...look }: ObjectRowProps) {
  const { titleText, titleTx, titleTxOptions, imageSource } = item
  return (
    <Panel
      {...{ titleText, titleTx, titleTxOptions, onPress }}
      {...rightIcon(look, isSelected)}
      aria-selected={isSelected}
      containerStyle={rowContainerStyle}
      leftComponent={<Avatar size={42} source={imageSource} altString={titleText} />}
    />
  )
}

const rightIcon = ({ listType = 'simple', ...look }: ObjectRowLook, isSelected: boolean) => {
  if (listType === 'simple') {
    return { rightIcon: look.icon, rightIconSize: look.iconSize, rightIconStyle: look.iconStyle }
  }
  const { icon, size, color } = stateIcons[listType][isSelected ? 'selected' : 'open']
  const own = isSelected
    ? { icon: look.selectedIcon, size: look.selectedIconSize, style: look.selectedIconStyle }
    : { icon: look.icon, size: look.iconSize, style: look.iconStyle }
  return {
    rightIcon: own.icon ?? icon,
    rightIconSize: own.size ?? size,
    rightIconStyle: [{ tintColor: palette[color] }, own.style],
  }
}
