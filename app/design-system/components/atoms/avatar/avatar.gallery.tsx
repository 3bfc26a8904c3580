import { palette } from 'app/theme/design-system'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { View } from 'react-native'
import { Avatar } from './avatar'
import { CommunityAvatar, EventAvatar, UserAvatar } from './avatars'

export default () => (
  <>
    <Sample name="Picture; initials; emoji; nothing known; a picture that fails" row>
      <UserAvatar size={56} source={PICTURE} username="nightowl" />
      <UserAvatar size={56} username="anna maria lopez" />
      <UserAvatar size={56} username="🎮 zed" />
      <UserAvatar size={56} username="🎮" />
      <UserAvatar size={56} />
      <UserAvatar size={56} source={{ uri: 'data:image/png;base64,AA==' }} username="far away" />
    </Sample>
    <Sample name="Community, event; borders" row>
      <CommunityAvatar size={56} />
      <EventAvatar size={56} />
      <EventAvatar size={56} eventName="Winter Cup" borderColor={palette.tolvaBlue} />
      <UserAvatar size={56} username="b b" borderColor={palette.cherryRed} borderWidth={4} />
    </Sample>
    <Sample name="Online, away; on white and on blue" row>
      <UserAvatar size={56} username="Lena" onlineStatus="online" />
      <UserAvatar size={56} username="Lena" onlineStatus="away" />
      <UserAvatar size={26} username="Lena" onlineStatus="online" />
      <View style={{ flexDirection: 'row', gap: 8, padding: 8, backgroundColor: palette.tolvaBlue }}>
        <Avatar size={56} altString="Lena" onlineStatus="online" backgroundColor={palette.tolvaBlue} />
        <Avatar size={56} altString="Lena" onlineStatus="away" backgroundColor={palette.tolvaBlue} />
      </View>
    </Sample>
  </>
)
