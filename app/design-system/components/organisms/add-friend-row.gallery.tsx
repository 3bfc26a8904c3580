import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { AddFriendRow } from './add-friend-row'

export default () => (
  <Sample name="With and without a picture; a long name; a smaller picture" style={{ marginHorizontal: -16, gap: 0 }}>
    <AddFriendRow id="1" username="nightowl" profilePicUrl={PICTURE} verified source="add-friends" />
    <AddFriendRow id="2" username="Mira" source="add-friends" />
    <AddFriendRow id="3" username="the_one_who_always_picks_the_healer" verified={1} source="add-friends" />
    <AddFriendRow id="4" username="Jonas" profilePicSize={32} source="add-friends" />
  </Sample>
)
