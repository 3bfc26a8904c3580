import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import type { UserActivity } from 'app/models/records/user-activity'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

export const ActivityWithImage = observer(function ActivityWithImage({ item }: { item: UserActivity }) {
  const { image, entityText, entitySubText } = item.json
  return (
    <View style={styles.row}>
      <Image source={image} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text text={entityText} fontPreset="SUBBODY_BOOK" numberOfLines={2} />
        {entitySubText ? <Text text={entitySubText} fontPreset="SUBBODY_BOOK" color="grey" /> : null}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 45, height: 45 },
  texts: { flex: 1 },
})
