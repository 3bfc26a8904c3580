import { verificationMascotConstruction } from 'app/design-system/assets'
import { Image, type ImageSource } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey, TxOptions } from 'app/i18n/translate'
import { View } from 'react-native'
import { styles } from './being-built.styles'

type Props = {
  titleTx?: TxKey
  tx: TxKey
  txOptions?: TxOptions
  picture?: ImageSource
}

export const BeingBuilt = ({
  titleTx = 'beingBuilt.title',
  tx,
  txOptions,
  picture = verificationMascotConstruction,
}: Props) => (
  <View style={styles.box}>
    <Image source={picture} withAspectRatio style={styles.picture} />
    <Text tx={titleTx} fontPreset="CALLOUT_BOLD" textAlign="center" />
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
