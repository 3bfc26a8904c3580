import { hasPassed } from 'app/dates/has-passed'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { PickPage } from './pick-page'

/** The community's published events that haven't ended. */
export const AddEventScreen = observer(function AddEventScreen({ navigation }: ScreenProps<'addEvent'>) {
  const { communitySettingsStore: store, eventStore } = useStores()
  const events = store.communityEvents.flatMap((id) => eventStore.getEvent(id) ?? [])
  return (
    <PickPage
      titleTx="actionButtons.chooseEvent"
      rows={events
        .filter(({ published, end_timestamp }) => published && end_timestamp && !hasPassed(end_timestamp))
        .map(({ id, name, img_url, event_type }) => ({
          id,
          title: name,
          subTitle: event_type,
          image: img_url,
          showStatus: false,
        }))}
      load={store.fetchCommunityEvents}
      add={store.addCommunityCurrentEvent}
      goBack={navigation.goBack}
    />
  )
})
