import { verificationMascotConstruction } from 'app/design-system/assets'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey, TxOptions } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

interface BeingBuiltProps {
  tx: TxKey
  txOptions?: TxOptions
}

export const BeingBuilt = ({ tx, txOptions }: BeingBuiltProps) => (
  <View style={styles.box}>
    <Image source={verificationMascotConstruction} withAspectRatio style={styles.picture} />
    <Text tx="beingBuilt.title" fontPreset="CALLOUT_BOLD" textAlign="center" />
    <Text
      tx={tx}
      txOptions={txOptions}
      fontPreset="SUBBODY_BOOK"
      color="darkGrey"
      textAlign="center"
      style={styles.text}
    />
  </View>
)

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: moderateScale(32), gap: 8 },
  picture: { width: moderateScale(200), marginBottom: moderateScale(8) },
  text: { maxWidth: 320 },
})
