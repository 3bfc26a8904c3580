import { Sample } from 'gallery/sample'
import { UserItem } from './user-item'

const press = () => {}

export default () => (
  <Sample name="Free, chosen, not to be chosen; a long name with games; a mark for news">
    <UserItem item={{ username: 'ben' }} buttonTx="common.select" onPressButton={press} />
    <UserItem
      item={{ username: 'cara' }}
      buttonTx="common.selected"
      isActive
      showStatus
      isOnline
      onPressButton={press}
    />
    <UserItem item={{ username: 'rowan' }} buttonTx="common.select" isDisabled showStatus onPressButton={press} />
    <UserItem
      item={{ username: 'TheLongestNameThatAnybodyEverTook' }}
      verified
      secondaryText="VALORANT, League of Legends, Counter-Strike 2, Rocket League"
      buttonText="Select"
      onPressButton={press}
    />
    <UserItem item={{ username: 'nova_k' }} badge buttonTx="common.accept" onPressButton={press} />
  </Sample>
)
