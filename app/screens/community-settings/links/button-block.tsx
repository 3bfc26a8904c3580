import type { ActionButtonSettings } from 'app/api/records/community-settings'
import { Icon } from 'app/components/legacy/icon'
import { Button } from 'app/design-system/components/atoms/button'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { LabelRow, SpacerRow, SwitchRow } from 'app/design-system/components/molecules/rows'
import { useTask } from 'app/dialogs/use-task'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Props of the blocks that contain a list. */
export interface BlockProps extends Pick<ScreenProps<'communityActionButtonSettings'>, 'navigation'> {
  communityId: string
  /** Called even after a failure, to show the server's state. */
  onChanged: () => Promise<unknown>
}

interface ButtonBlockProps {
  button: keyof ActionButtonSettings
  titleTx: TxKey
  /** What the button says on the community's page. */
  previewTx: TxKey
  displayTx?: TxKey
  footerTx?: TxKey
  addTx?: TxKey
  onAdd?: () => void
  children?: ReactNode
}

/** One of the page's buttons: how it looks, whether it is shown, and what it leads to. */
export const ButtonBlock = observer(function ButtonBlock({
  button,
  titleTx,
  previewTx,
  displayTx = 'actionButtons.dynamicDisplay',
  footerTx,
  addTx,
  onAdd,
  children,
}: ButtonBlockProps) {
  const { communitySettingsStore: store } = useStores()
  const { run, isBusy } = useTask()
  const isShown = store.communityActionButtonSettings?.[button] ?? false
  return (
    <>
      <View style={styles.head}>
        <Text tx={titleTx} fontPreset="BODY_MEDIUM" accessibilityRole="header" />
        <View pointerEvents="none" aria-hidden>
          <Button preset="cta_small" tx={previewTx} />
        </View>
      </View>
      <SwitchRow
        titleTx={displayTx}
        titleStyle={!isShown && { opacity: 0.5 }}
        value={isShown}
        disabled={isBusy}
        onChange={(isOn) => void run(() => store.showActionButton(store.communityId ?? '', button, isOn))}
      />
      {children}
      {addTx && onAdd ? (
        <PressableOpacity onPress={onAdd} accessibilityRole="button" style={styles.add}>
          <Icon icon="circlePlus" size={20} />
          <Text tx={addTx} fontPreset="BODY_BOOK" color="tolvaBlue" />
        </PressableOpacity>
      ) : null}
      {footerTx ? <LabelRow tx={footerTx} /> : <SpacerRow size={20} />}
    </>
  )
})

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(12),
    backgroundColor: palette.white,
  },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    padding: moderateScale(20),
    backgroundColor: palette.white,
  },
})
