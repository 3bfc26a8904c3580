import { SwipeableCellContextModel } from 'app/design-system/components/molecules/swipeable-cell'
import { useTask } from 'app/dialogs/use-task'
import { show } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { type BlockProps, ButtonBlock } from './button-block'
import { RemovableRow } from './removable-row'

export const EventBlock = observer(function EventBlock({ communityId, navigation, onChanged }: BlockProps) {
  const { communitySettingsStore: store, eventStore } = useStores()
  const { run } = useTask()
  const [swipes] = useState(() => SwipeableCellContextModel.create())
  const featured = store.communityCurrentEvent?.flatMap((id) => eventStore.getEvent(id) ?? []) ?? []

  const remove = async (id: string) => {
    await run(() => store.deleteCommunityCurrentEvent(communityId, id))
    await onChanged()
  }
  return (
    <ButtonBlock
      button="event"
      titleTx="actionButtons.event"
      previewTx="actionButtons.eventButton"
      addTx={featured.length ? undefined : 'actionButtons.addEvent'}
      footerTx="actionButtons.eventDescription"
      onAdd={() => show(navigation, 'addEvent', undefined)}
    >
      {featured.map(({ id, name, img_url, event_type }, index) => (
        <RemovableRow
          key={id}
          {...{ index, swipes }}
          title={name ?? ''}
          subTitle={event_type}
          picture={img_url}
          question={translate('actionButtons.removeCurrentEventTitle', { event_name: name ?? '' })}
          onRemove={() => void remove(id)}
        />
      ))}
    </ButtonBlock>
  )
})
