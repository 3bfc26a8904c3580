import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { View } from 'react-native'
import { Icon } from '../legacy/icon'
import { ObjectListItem } from './object-list-item'

const open = () => {}

export default () => (
  <>
    <Sample name="People: plain, with subtitle and presence, selected, invited, a long name with much on the right">
      <ObjectListItem item={{ title: 'ben' }} onPress={open} />
      <ObjectListItem
        item={{ title: 'cara', subTitle: 'in voice chat', verified: true, showStatus: true, isOnline: true }}
        onPress={open}
      />
      <ObjectListItem item={{ title: 'rowan' }} userSelected rightIcon="" onPress={open} />
      <ObjectListItem item={{ title: 'dev', iconSource: PICTURE }} containerStyle={{ opacity: 0.6 }} />
      <ObjectListItem
        item={{ title: 'TheLongestNameThatAnybodyEverTook', subTitle: 'Invite Sent...' }}
        rightElement={
          <View style={{ flexDirection: 'row', gap: 6 }}>
            <Icon icon="headsetRedSlash" />
            <Icon icon="micRedSlash" />
            <Icon icon="crown" size={18} />
          </View>
        }
      />
    </Sample>
    <Sample name="Something else: an icon, a button of its own">
      <ObjectListItem item={{ name: 'Just chatting', subTitle: 'Lobby Type' }} icon="justChatting" iconSize={44} />
      <ObjectListItem item={{ name: 'Valorant' }} rightIcon="trashcan" itemActionPress={open} />
    </Sample>
  </>
)
