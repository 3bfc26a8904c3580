import type { StreamerAddition } from 'app/api/records/community-settings'
import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { SwipeableCellContextModel } from 'app/design-system/components/molecules/swipeable-cell'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { show } from 'app/navigators/go-to/steps'
import { prompt } from 'app/platform/dialogs'
import { showGeneralAlert } from 'app/utils/alerts'
import { tellFailure } from 'app/utils/tell-failure'
import { useTask } from 'app/utils/use-task'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { closeSheetAnd } from '../community-settings/close-sheet-and'
import { type BlockProps, ButtonBlock } from './button-block'
import { RemovableRow } from './removable-row'

export const StreamersBlock = observer(function StreamersBlock({ communityId, navigation, onChanged }: BlockProps) {
  const { communitySettingsStore: store } = useStores()
  const { run } = useTask()
  const [swipes] = useState(() => SwipeableCellContextModel.create())
  const menu = useSheetRef()

  const add = async (streamer: StreamerAddition) => {
    await run(
      () => store.addCommunityStreamer(communityId, streamer),
      (result) => {
        const message = 'message' in result ? result.message : undefined
        if (message) showGeneralAlert({ titleText: message })
        else tellFailure(result)
      },
    )
    await onChanged()
  }
  const remove = async (id: string) => {
    await run(() => store.deleteCommunityStreamer(communityId, id))
    await onChanged()
  }
  const askForChannel = () =>
    prompt('Manual Chanel', 'Enter channel name', [
      { text: 'Enter', onPress: (channel_name) => void add({ channel_name }) },
      { text: translate('common.cancel'), style: 'cancel' },
    ])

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
            onPress: closeSheetAnd(menu, () => show(navigation, 'tolvaUser', undefined)),
          },
          {
            titleTx: 'actionButtons.manualChannel',
            rightIcon: 'grayCarrot',
            onPress: closeSheetAnd(menu, askForChannel),
          },
        ]}
      />
    </ButtonBlock>
  )
})
