import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { PersonRow } from '../object-list-screen/object-row'
import { UserItem } from '../user-item'
import type { PickerRowProps } from './picker-list'

interface Person {
  id: string
  username: string
  profilePicUrl?: string | null
  verified?: number | boolean | null
}

type PersonRowProps = PickerRowProps<Person> & { details?: string }

/** A person with a "Select" button. */
export const SelectRow = observer(({ item, isChosen, onPress, refusalTx, details }: PersonRowProps) => {
  const { userStatusStore } = useStores()
  return (
    <UserItem
      item={item}
      verified={Boolean(item.verified)}
      showStatus
      isOnline={userStatusStore.getUserStatus(item.id)?.isOnline}
      secondaryText={translate(refusalTx) ?? details}
      buttonTx={isChosen ? 'common.selected' : 'common.select'}
      isActive={isChosen}
      isDisabled={Boolean(refusalTx)}
      onPressButton={onPress}
    />
  )
})

/** A person with a tick; the whole row is pressable. */
export const TickRow = ({ item, isChosen, onPress, refusalTx }: PersonRowProps) => (
  <PersonRow
    item={{
      id: item.id,
      title: item.username,
      subTitle: translate(refusalTx),
      image: item.profilePicUrl,
      verified: Boolean(item.verified),
      disabled: Boolean(refusalTx),
    }}
    listType="select"
    isSelected={isChosen}
    onPress={onPress}
  />
)
