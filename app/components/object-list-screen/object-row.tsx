import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { IconPlateButton } from '../icon-plate-button'
import type { IconName } from '../legacy/icon'
import { ObjectListItem } from '../object-list-item'
import { styles } from './object-list-screen.styles'

export interface ObjectRecord {
  id?: string
  title?: string | null
  subTitle?: string | null
  /** URL of a picture. */
  image?: string | null
  /** The React key where `id` isn't unique. */
  key?: string
  /** Only for rows of people. */
  disabled?: boolean
  verified?: boolean | null
  /** False for rows that look like a person's but have no online status. */
  showStatus?: boolean
}

/** What a press on a row does: nothing, open a page, or select. */
export type ObjectListType = 'simple' | 'goNext' | 'select'

interface ObjectRowProps {
  item: ObjectRecord
  listType: ObjectListType
  isSelected: boolean
  onPress?: () => void
}

const marks: Record<ObjectListType, (isSelected: boolean) => IconName | ''> = {
  simple: () => '',
  goNext: () => 'back',
  select: (isSelected) => (isSelected ? 'checkMarkSmall' : 'plus'),
}

const forward = { transform: [{ rotate: '180deg' }] }
const asDrawn = { transform: [] }

export const PersonRow = observer(function PersonRow({ item, listType, isSelected, onPress }: ObjectRowProps) {
  const { userStatusStore } = useStores()
  const status = item.id ? userStatusStore.getUserStatus(item.id) : undefined
  return (
    <ObjectListItem
      item={{
        showStatus: true,
        ...item,
        iconSource: item.image,
        isOnline: status?.isOnline ?? false,
      }}
      disabled={item.disabled}
      containerStyle={item.disabled && { opacity: 0.5 }}
      rightIcon={marks[listType](isSelected)}
      iconStyle={listType === 'goNext' ? forward : asDrawn}
      {...(listType === 'select' && {
        'aria-selected': isSelected,
        'aria-label': `${translate('common.select')} ${item.title}`,
      })}
      onPress={onPress}
    />
  )
})

export const PlateRow = ({ item, listType, isSelected, onPress }: ObjectRowProps) => (
  <IconPlateButton
    text={item.title}
    image={item.image}
    pictureStyle={styles.picture}
    rightIcon={marks[listType](isSelected) || undefined}
    rightIconStyle={[styles.mark, listType === 'goNext' && forward]}
    onPress={onPress}
  />
)
