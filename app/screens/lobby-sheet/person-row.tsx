import { Icon } from 'app/components/legacy/icon'
import { ObjectListItem, type ObjectListItemProps } from 'app/components/object-list-item'
import { type TxKey, translate } from 'app/i18n/translate'
import type { LobbyPerson } from 'app/models/lobby-store/lobby-views'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface Props extends Pick<ObjectListItemProps, 'subImage' | 'containerStyle' | 'disabled' | 'onPress'> {
  person: LobbyPerson
  subTx?: TxKey
  /** Shown on the right. */
  children?: ReactNode
}

export const PersonRow = ({ person, subTx, children, ...row }: Props) => (
  <ObjectListItem
    {...row}
    item={{
      title: person.username,
      subTitle: subTx && translate(subTx),
      iconSource: person.profilePicUrl,
    }}
    rightElement={<View style={styles.marks}>{children}</View>}
  />
)

/** Marks the leader. */
export const Crown = () => <Icon icon="crown" size={18} />

/** An invited user who has not answered yet. */
export const InvitedPersonRow = (props: Omit<Props, 'subTx' | 'children'>) => (
  <PersonRow {...props} subTx="createLobby.inviteSent" containerStyle={styles.invited}>
    {props.person.isLeader ? <Crown /> : null}
  </PersonRow>
)

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  invited: { opacity: 0.6 },
})
