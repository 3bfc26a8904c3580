import { Icon } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import type { Community } from 'app/models/community-store/community'
import { themePalette } from 'app/theme'
import { StyleSheet, View } from 'react-native'
import { FlatButton } from './flat-button'
import { texts } from './texts.styles'

interface GameConnectSuccessProps {
  communities: Community[]
  onClose: () => void
}

/** The events and communities that come with the connected game. */
export const GameConnectSuccess = ({ communities, onClose }: GameConnectSuccessProps) => (
  <>
    <View style={texts.body}>
      <Text preset="text" tx="gameConnect.success" style={texts.message} />
      <Text preset="text" tx="gameConnect.verifyingUnlocked" style={[texts.message, styles.italic]} />
      <Text preset="title" tx="common.features" style={texts.white} />
      <View style={styles.row}>
        <Icon icon="calendar" size={24} color={themePalette.white} />
        <Text preset="text" tx="common.events" style={texts.white} />
      </View>
      <Text preset="title" tx="gameConnect.newCommunities" style={texts.white} />
      {communities.slice(0, 2).map(({ id, name, img_url }) => (
        <View key={id} style={styles.row}>
          <CommunityAvatar source={img_url} size={40} borderColor={themePalette.grey} communityName={name} />
          <Text preset="text" text={name} numberOfLines={2} style={[texts.white, styles.name]} />
        </View>
      ))}
    </View>
    <FlatButton tx="common.close" onPress={onClose} />
  </>
)

const styles = StyleSheet.create({
  italic: { fontStyle: 'italic' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
})
