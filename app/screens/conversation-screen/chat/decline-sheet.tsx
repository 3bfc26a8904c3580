import { BottomSheet, IconButton, Text, TextRow } from 'app/design-system'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { translate } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

const words = {
  block: {
    titleTx: 'directMessageScreen.blockUser',
    ignoreTx: 'directMessageScreen.blockAndIgnore',
    reportTx: 'directMessageScreen.blockAndReport',
  },
  remove: {
    titleTx: 'directMessageScreen.removeMessageRequest',
    ignoreTx: 'directMessageScreen.removeAndIgnore',
    reportTx: 'directMessageScreen.removeAndReport',
  },
} as const

export type DeclineMode = keyof typeof words

interface DeclineSheetProps {
  sheetRef: SheetRef
  mode?: DeclineMode
  onDecline: () => void
  onReport: () => void
}

/** Declines a message request, or reports its sender first. */
export const DeclineSheet = ({ sheetRef, mode = 'remove', onDecline, onReport }: DeclineSheetProps) => {
  const { titleTx, ignoreTx, reportTx } = words[mode]
  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['50%']} useNewHandle accessibilityLabel={translate(titleTx)}>
      <View style={styles.header}>
        <IconButton
          icon="grayCarrotLeft"
          color="grey"
          size={18}
          hitSlop={20}
          accessibilityLabel={translate('common.back')}
          onPress={() => sheetRef.current?.dismiss()}
        />
        <Text tx={titleTx} fontPreset="BODY_MEDIUM" />
      </View>
      <BottomSheetScrollView>
        <View style={styles.info}>
          {mode === 'block' ? (
            <Text tx="directMessageScreen.blockUserInfo" fontPreset="SMALL_BOOK" color="grey" />
          ) : null}
          <Text tx="directMessageScreen.removeMessageRequestInfo" fontPreset="SMALL_BOOK" color="grey" />
        </View>
        <TextRow titleTx={ignoreTx} onPress={onDecline} />
        <TextRow titleTx={reportTx} rightIcon="grayCarrot" onPress={onReport} />
      </BottomSheetScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), padding: moderateScale(16) },
  info: {
    gap: moderateScale(8),
    paddingHorizontal: moderateScale(16),
    paddingBottom: moderateScale(16),
    borderBottomWidth: 1,
    borderColor: palette.passiveGrey,
  },
})
