import { verificationMascotConstruction } from 'app/design-system/assets'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey, TxOptions } from 'app/i18n/translate'
import { View } from 'react-native'
import { styles } from './being-built.styles'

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
