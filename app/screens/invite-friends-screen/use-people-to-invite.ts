import type { TxKey } from 'app/i18n/translate'
import type { PossibleFriend } from 'app/models/friends-store/friend'
import { useStores } from 'app/models/root-store/root-store-context'
import { compareText } from 'app/utils/compare-text'
import { includesText } from 'app/utils/text'
import { getSnapshot, type SnapshotOut } from 'mobx-state-tree'
import { useMemo } from 'react'
import type { PhoneContact } from './get-contacts'

export interface PeopleSection {
  titleTx: TxKey
  data: (SnapshotOut<PossibleFriend> | PhoneContact)[]
}

export const fullName = ({ first_name, last_name }: PhoneContact) => `${first_name} ${last_name}`

/** Users among the contacts, and all other contacts with a name; both by name. For observers. */
export function usePeopleToInvite(contacts: PhoneContact[], searchText: string): PeopleSection[] {
  const { possibleFriends, pendingFriendNumbers } = useStores().friendsStore
  const named = useMemo(
    () =>
      contacts
        .filter((contact) => fullName(contact).trim())
        .sort((one, other) => compareText(fullName(one), fullName(other))),
    [contacts],
  )
  const users = getSnapshot(possibleFriends)
    .filter(({ username }) => includesText(username, searchText))
    .sort((one, other) => compareText(one.username, other.username))
  const others = named.filter(
    (contact) => !pendingFriendNumbers.includes(contact.phone_number) && includesText(fullName(contact), searchText),
  )
  const sections: PeopleSection[] = [
    { titleTx: 'inviteFriends.addFriends', data: users },
    { titleTx: 'inviteFriends.inviteContacts', data: others },
  ]
  return sections.filter(({ data }) => data.length)
}
