import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import type { UserActivity } from 'app/models/records/user-activity'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { openerOf } from './opener-of'

export const ActivityWithImage = observer(function ActivityWithImage({ item }: { item: UserActivity }) {
  const { image, entityText, entitySubText } = item.json
  const open = openerOf(item)
  const texts = (
    <>
      <Text text={entityText} fontPreset="SUBBODY_BOOK" numberOfLines={2} />
      {entitySubText ? <Text text={entitySubText} fontPreset="SUBBODY_BOOK" color="grey" /> : null}
    </>
  )
  return (
    <View style={styles.row}>
      <Image source={image} resizeMode="cover" style={styles.picture} />
      {open ? (
        <PressableOpacity accessibilityRole="link" onPress={open} style={styles.texts}>
          {texts}
        </PressableOpacity>
      ) : (
        <View style={styles.texts}>{texts}</View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 45, height: 45 },
  texts: { flex: 1 },
})
