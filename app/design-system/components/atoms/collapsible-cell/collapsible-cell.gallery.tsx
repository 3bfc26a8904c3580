import { Sample } from 'gallery/sample'
import { View } from 'react-native'
import { Icon } from '../icon'
import { Text } from '../text'
import { TextButton } from '../text-button'
import { CollapsibleCell } from './collapsible-cell'

const Body = () => (
  <View style={{ flex: 1, alignItems: 'flex-start', padding: 20 }}>
    <Text text="Two rounds are left. The first eight teams go on to the final on Saturday." />
    <TextButton text="See the teams" />
  </View>
)

export default () => (
  <>
    <Sample name="Shut and open at first">
      <CollapsibleCell text="Friends">
        <Body />
      </CollapsibleCell>
      <CollapsibleCell text="Progress" isCollapsed={false}>
        <Body />
      </CollapsibleCell>
    </Sample>
    <Sample name="Icon on the left, more on the right; a long title; not to be shut">
      <CollapsibleCell
        text="Event progress"
        iconPosition="left"
        collapsedIcon="rightCarrot"
        expandedIcon="downCarrot"
        rightComponent={<Icon icon="info" size={16} />}
      >
        <Body />
      </CollapsibleCell>
      <CollapsibleCell text="Everybody who has ever played a round of this with you or with one of your friends">
        <Body />
      </CollapsibleCell>
      <CollapsibleCell text="Rules" isCollapsed={false} disableCollapse>
        <Body />
      </CollapsibleCell>
    </Sample>
  </>
)
