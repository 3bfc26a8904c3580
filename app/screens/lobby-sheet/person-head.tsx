import { Button } from 'app/components/button'
import { ObjectListItem } from 'app/components/object-list-item'
import type { LobbyPerson } from 'app/models/lobby-store/lobby-views'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { styles } from './person-head.styles'
import { personRow } from './person-row'

interface Props {
  person: LobbyPerson
  subTitle?: string
  mark?: ReactNode
  style?: StyleProp<ViewStyle>
  goBack(): void
}

/** Whom the actions below concern, and the way back to the others. */
export const PersonHead = ({ person, subTitle, mark = <View />, style, goBack }: Props) => (
  <View style={styles.head}>
    <ObjectListItem
      item={personRow(person, subTitle)}
      rightElement={mark}
      disabled
      containerStyle={[styles.person, style]}
    />
    <Button preset="basic" tx="common.back" textStyle={styles.back} onPress={goBack} />
  </View>
)
