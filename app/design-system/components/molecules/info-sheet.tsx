import { type TxKey, translate } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '../atoms/icon-button'
import { Text } from '../atoms/text'
import { BottomSheet, type SheetRef } from './bottom-sheet'
import { BottomSheetFlatList } from './bottom-sheet/scrolls'

interface InfoSheetProps {
  bottomSheetRef: SheetRef
  title: string
  data: readonly { title: string; description: string }[]
  /** A note under the list. */
  bottomTx?: TxKey
}

/** A sheet that explains a list of terms. */
export const InfoSheet = ({ bottomSheetRef, title, data, bottomTx }: InfoSheetProps) => (
  <BottomSheet sheetRef={bottomSheetRef} snapPoints={['90%']} accessibilityLabel={title}>
    <View style={styles.sheet}>
      <View style={styles.close}>
        <IconButton
          icon="loneX"
          size={16}
          hitSlop={30}
          onPress={() => bottomSheetRef.current?.close()}
          accessibilityLabel={translate('common.close')}
        />
      </View>
      <Text text={title} fontPreset="HEADING_BOLD" textAlign="center" />
      <LinearGradient colors={palette.primaryGradient} start={[0, 0]} end={[1, 0]} style={styles.separator} />
      <BottomSheetFlatList
        data={data}
        keyExtractor={(item) => item.title}
        renderItem={({ item }) => (
          <>
            <Text text={item.title} fontPreset="BODY_MEDIUM" style={styles.term} />
            <Text text={item.description} fontPreset="SUBBODY_BOOK" style={styles.explanation} />
          </>
        )}
        style={styles.list}
      />
      {bottomTx ? <Text tx={bottomTx} fontPreset="SMALL_BOOK" color="grey" style={styles.footnote} /> : null}
    </View>
  </BottomSheet>
)

const styles = StyleSheet.create({
  sheet: { flex: 1, alignItems: 'center', padding: moderateScale(20), paddingBottom: moderateScale(42) },
  close: { alignSelf: 'flex-end' },
  separator: { width: '70%', height: 1, marginTop: moderateScale(15), marginBottom: moderateScale(30) },
  list: { flex: 1, width: '100%' },
  term: { marginBottom: moderateScale(5) },
  footnote: { paddingTop: moderateScale(12) },
  explanation: { marginBottom: moderateScale(27) },
})
