import { LONGEST } from 'app/api/records/limits'
import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { SwipeableCellContextModel } from 'app/design-system/components/molecules/swipeable-cell'
import { askForText } from 'app/dialogs/ask-for-text'
import { useTask } from 'app/dialogs/use-task'
import { show } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { type BlockProps, ButtonBlock } from './button-block'
import { RemovableRow } from './removable-row'

export const StreamersBlock = observer(function StreamersBlock({ communityId, navigation, onChanged }: BlockProps) {
  const { communitySettingsStore: store } = useStores()
  const { run } = useTask()
  const [swipes] = useState(() => SwipeableCellContextModel.create())
  const menu = useSheetRef()

  const remove = async (id: string) => {
    await run(() => store.deleteCommunityStreamer(communityId, id))
    await onChanged()
  }
  const askForChannel = () =>
    askForText({
      title: translate('actionButtons.manualChannelTitle'),
      message: translate('actionButtons.enterChannelName'),
      confirm: translate('actionButtons.enter'),
      longest: LONGEST.channelName,
      async onEntered(channel_name, refuse) {
        await run(() => store.addCommunityStreamer(communityId, { channel_name }), refuse)
        await onChanged()
      },
    })

  return (
    <ButtonBlock
      button="twitch"
      titleTx="actionButtons.twitch"
      previewTx="actionButtons.twitchButton"
      addTx="actionButtons.addStreamer"
      footerTx="actionButtons.streamerDescription"
      onAdd={() => menu.current?.present()}
    >
      {store.communityTwitchChannels?.map(({ id, channel_name, username, profilePicUrl }, index) => (
        <RemovableRow
          key={id}
          {...{ index, swipes }}
          title={channel_name}
          subTitle={username}
          picture={profilePicUrl}
          question={translate('actionButtons.removeStreamerTitle', { channelName: channel_name })}
          onRemove={() => void remove(id)}
        />
      ))}
      <ActionMenu
        sheetRef={menu}
        snapPoints={['50%']}
        actionMenuTitle={translate('actionButtons.chooseOption')}
        menuItems={[
          {
            titleTx: 'actionButtons.tolvaUser',
            rightIcon: 'grayCarrot',
            onPress: () => menu.current?.dismiss(() => show(navigation, 'tolvaUser', undefined)),
          },
          {
            titleTx: 'actionButtons.manualChannel',
            rightIcon: 'grayCarrot',
            onPress: () => menu.current?.dismiss(askForChannel),
          },
        ]}
      />
    </ButtonBlock>
  )
})
