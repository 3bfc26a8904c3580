import { translate } from 'app/i18n/translate'
import { IS_ANDROID } from 'app/platform/constants'
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FooterGradient } from '../../atoms/footer-gradient'
import { IconButton } from '../../atoms/icon-button'
import { Text } from '../../atoms/text'
import { BottomSheet, type BottomSheetProps } from '../bottom-sheet'
import { BottomSheetFlatList } from '../bottom-sheet/scrolls'
import { styles } from './action-menu.styles'
import type { ActionMenuItemType } from './action-menu.types'
import { ActionMenuRow } from './action-menu-row'

export type ActionMenuProps = Pick<BottomSheetProps, 'sheetRef' | 'onDismiss' | 'snapPoints'> & {
  /** Accessibility label of a menu without a title. */
  accessibilityLabel?: string
  /** Falsy entries are skipped, for conditional items. */
  menuItems?: readonly (ActionMenuItemType | null | undefined | false)[]
  actionMenuTitle?: string
  /** Shown only beside a title. */
  goBack?: () => void
  showFooterGradient?: boolean
  listHeaderComponent?: ReactElement
}

/** A sheet of actions. Pressing one doesn't close the sheet: its `onPress` has to. */
export const ActionMenu = ({ sheetRef, snapPoints, onDismiss, accessibilityLabel, ...content }: ActionMenuProps) => (
  <BottomSheet
    sheetRef={sheetRef}
    snapPoints={snapPoints}
    onDismiss={onDismiss}
    useNewHandle
    accessibilityLabel={accessibilityLabel || content.actionMenuTitle || translate('common.actions')}
  >
    <Actions {...content} />
  </BottomSheet>
)

/** A component of its own, so that closed menus render nothing. */
function Actions({
  menuItems = [],
  actionMenuTitle,
  goBack,
  showFooterGradient = true,
  listHeaderComponent,
}: ActionMenuProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.menu}>
      {actionMenuTitle ? (
        <View style={styles.titleRow}>
          <View style={styles.titleSide}>
            {goBack ? (
              <IconButton
                icon="grayCarrotLeft"
                size={20}
                hitSlop={30}
                onPress={goBack}
                accessibilityLabel={translate('common.back')}
              />
            ) : null}
          </View>
          <Text
            text={actionMenuTitle}
            fontPreset="BODY_MEDIUM"
            numberOfLines={1}
            textAlign="center"
            style={styles.title}
          />
          <View style={styles.titleSide} />
        </View>
      ) : null}
      <BottomSheetFlatList
        testID="ActionMenu.BottomSheet.FlatList"
        data={menuItems}
        keyExtractor={(item, index) => (item ? `${item.titleText || item.titleTx}-${index}` : String(index))}
        renderItem={({ item }) => (item ? <ActionMenuRow {...item} /> : null)}
        ListHeaderComponent={listHeaderComponent}
        style={styles.list}
        contentContainerStyle={{ paddingBottom: bottom + (IS_ANDROID ? 10 : 0) }}
        keyboardShouldPersistTaps="handled"
      />
      {showFooterGradient ? <FooterGradient style={styles.footer} /> : null}
    </View>
  )
}
