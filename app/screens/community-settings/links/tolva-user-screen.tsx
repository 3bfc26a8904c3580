import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { PickPage } from './pick-page'

/** Members who have linked a streaming channel. */
export const TolvaUserScreen = observer(function TolvaUserScreen({ navigation }: ScreenProps<'tolvaUser'>) {
  const { communitySettingsStore: store } = useStores()
  return (
    <PickPage
      titleTx="actionButtons.tolvaUser"
      rows={store.usersTwitchChannels.map(({ id, channel_name, username, profilePicUrl }) => ({
        id,
        title: channel_name,
        subTitle: username,
        image: profilePicUrl,
        showStatus: false,
      }))}
      load={store.fetchUsersTwitchChannel}
      add={(communityId, twitch_channel_id) => store.addCommunityStreamer(communityId, { twitch_channel_id })}
      goBack={navigation.goBack}
    />
  )
})
