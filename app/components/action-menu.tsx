import type { TxKey } from 'app/i18n/translate'
import { spacing, themePalette } from 'app/theme'
import type { ReactNode } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { IconPlateButton, type IconPlateButtonProps } from './icon-plate-button'
import type { IconName, IconProps } from './legacy/icon'
import { Icon } from './legacy/icon'
import { Text } from './legacy/text'

export interface Action
  extends Pick<IconPlateButtonProps, 'icon' | 'iconSize' | 'image' | 'isSelected' | 'rightIconProps'> {
  id?: string
  title: string
  description?: string
  renderPicture?: () => ReactNode
  action?: () => void
  disabled?: boolean
  /** Colour of the picture and the title. */
  overrideColor?: string
  imageStyle?: StyleProp<ImageStyle>
  titleTextStyle?: StyleProp<TextStyle>
  rightIcon?: IconName
  rightIconStyle?: IconProps['style']
}

export interface ActionMenuProps {
  actions: Action[]
  emptyText?: string
  defaultRightIcon?: IconName
  defaultRightIconStyle?: IconProps['style']
  /** All rows show the arrow on the right. */
  defaultNextIcon?: boolean
  style?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
  headerText?: string
  headerTx?: TxKey
  headerIcon?: IconName
  headerIconStyle?: IconProps['style']
  testID?: string
}

/** A list of actions, for a page or an open sheet. The design system's `ActionMenu` opens its own sheet. */
export const ActionMenu = ({
  actions,
  emptyText,
  defaultRightIcon,
  defaultRightIconStyle,
  defaultNextIcon,
  style,
  itemStyle,
  headerText,
  headerTx,
  headerIcon,
  headerIconStyle,
  testID,
}: ActionMenuProps) => (
  <View style={[styles.menu, style]}>
    {headerText || headerTx || headerIcon ? (
      <View style={styles.header}>
        {headerIcon ? <Icon icon={headerIcon} style={headerIconStyle} /> : null}
        <Text preset="title" text={headerText} tx={headerTx} weight="bold" />
      </View>
    ) : null}
    {actions.map(({ id, title, description, overrideColor: color, action, disabled, ...row }, index) => {
      const dimmed = disabled && styles.dimmed
      return (
        <IconPlateButton
          key={`${id}-${index}`}
          {...row}
          text={title}
          subText={description}
          disabled={disabled || !action}
          onPress={action}
          nextIcon={defaultNextIcon}
          rightIcon={row.rightIcon ?? defaultRightIcon}
          rightIconStyle={[row.rightIconStyle ?? defaultRightIconStyle, dimmed]}
          pictureStyle={[styles.picture, row.imageStyle, color ? { tintColor: color } : null, dimmed]}
          titleTextStyle={[styles.title, row.titleTextStyle, color ? { color } : null, dimmed]}
          containerStyle={itemStyle}
          testID={testID && `${testID}.ActionMenu`}
        />
      )
    })}
    {actions.length === 0 && emptyText ? <Text preset="fieldLabel" text={emptyText} align="center" /> : null}
  </View>
)

const styles = StyleSheet.create({
  menu: { backgroundColor: themePalette.white, paddingHorizontal: spacing[5] },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing[2], paddingVertical: spacing[3] },
  picture: { width: 28, height: 28 },
  title: { fontSize: 20, lineHeight: 26, textAlign: 'left' },
  dimmed: { opacity: 0.3 },
})
