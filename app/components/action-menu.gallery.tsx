import { themePalette } from 'app/theme'
import { Sample } from 'gallery/sample'
import { ActionMenu } from './action-menu'
import { IconButton } from './legacy/icon-button'

const action = () => {}

export default () => (
  <>
    <Sample name="With header; coloured, described and disabled rows">
      <ActionMenu
        headerText="Filter by"
        defaultNextIcon
        actions={[
          { title: 'View Profile', icon: 'profile', action },
          {
            title: 'Endorse',
            description: 'Say what was good',
            icon: 'thumbUp',
            overrideColor: themePalette.green3,
            action,
          },
          { title: 'Kick From Lobby', icon: 'removeFriend', overrideColor: themePalette.tomato, action },
          { title: 'Competitive', rightIcon: 'plus', disabled: true },
        ]}
      />
    </Sample>
    <Sample name="Empty">
      <ActionMenu actions={[]} emptyText="Nothing to do" />
    </Sample>
    <Sample name="Icon buttons" row>
      <IconButton icon="micGrey" iconSize={20} onPress={action} />
      <IconButton icon="message" text="Message" alertNumber={120} onPress={action} />
      <IconButton icon="leaveCall" iconSize={20} disabled />
    </Sample>
  </>
)
