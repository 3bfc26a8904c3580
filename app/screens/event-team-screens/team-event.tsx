import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import type { Event } from 'app/models/event-store/event'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** The event that a team enters. */
export const TeamEvent = observer(({ event: { img_url, name, gameName, hostName } }: { event: Event }) => (
  <View style={styles.row}>
    <Image source={img_url} resizeMode="cover" style={styles.picture} />
    <View style={styles.texts}>
      <Text text={name} fontPreset="CALLOUT_MEDIUM" numberOfLines={2} />
      {gameName ? <Text text={gameName} fontPreset="SMALL_BOOK" numberOfLines={1} /> : null}
      <VerifiedText text={hostName} verified fontPreset="TINY_BOLD" color="grey" numberOfLines={2} />
    </View>
  </View>
))

const width = moderateScale(120)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(14), padding: moderateScale(20) },
  picture: { width, height: (width * 9) / 16, borderRadius: 6, backgroundColor: palette.passiveGrey },
  texts: { flex: 1, gap: moderateScale(4) },
})
