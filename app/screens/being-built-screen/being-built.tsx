import { verificationMascotConstruction } from 'app/design-system/assets'
import { Image, type ImageSource } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

type Props = {
  titleTx?: TxKey
  tx: TxKey
  picture?: ImageSource
}

export const BeingBuilt = ({ titleTx = 'beingBuilt.title', tx, picture = verificationMascotConstruction }: Props) => (
  <View style={styles.box}>
    <Image source={picture} withAspectRatio style={styles.picture} />
    <Text tx={titleTx} fontPreset="CALLOUT_BOLD" textAlign="center" />
    <Text tx={tx} fontPreset="SUBBODY_BOOK" color="darkGrey" textAlign="center" style={styles.text} />
  </View>
)

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: moderateScale(32), gap: 8 },
  picture: { width: moderateScale(200), marginBottom: moderateScale(8) },
  text: { maxWidth: 320 },
})
