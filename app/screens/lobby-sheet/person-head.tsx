import { Button } from 'app/components/button'
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { styles } from './person-head.styles'

/** Whom the actions below concern, and the way back to the others. */
export const PersonHead = ({ goBack, children }: PropsWithChildren<{ goBack(): void }>) => (
  <View style={styles.head}>
    <View style={styles.person}>{children}</View>
    <Button preset="basic" tx="common.back" textStyle={styles.back} onPress={goBack} />
  </View>
)
