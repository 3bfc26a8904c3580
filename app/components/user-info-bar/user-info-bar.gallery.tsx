import { themePalette } from 'app/theme'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { UserInfoBar } from './user-info-bar'

const badges = Array.from({ length: 14 }, (_, id) => ({ id, img_url: PICTURE }))
const onItsWay = [{ id: 1, img_url: '' }]
const LONG = 'TheLongestNameThatAnybodyEverTookOnThisServer'

export default () => (
  <>
    <Sample name="On light ground: online, offline, without presence" style={{ gap: 20 }}>
      <UserInfoBar theme="dark" userName="nightowl" verified showOnlineStatus isOnline userStatus="Ranked tonight?" />
      <UserInfoBar theme="dark" userName={LONG} verified showOnlineStatus userStatus={`${LONG}, so it wraps`} />
      <UserInfoBar theme="dark" userName="nightowl" userStatus="Unseen" />
    </Sample>
    <Sample name="With badges: more than fit; on their way">
      <UserInfoBar theme="dark" userName="Mira" badges={badges} onBadgesPress={() => {}} />
      <UserInfoBar theme="dark" userName="Kai" badges={onItsWay} displayLoadingState />
    </Sample>
    <Sample name="On dark ground" style={{ padding: 16, backgroundColor: themePalette.offBlack }}>
      <UserInfoBar userName="nightowl" verified showOnlineStatus isOnline userStatus="Ranked tonight?" />
    </Sample>
  </>
)
