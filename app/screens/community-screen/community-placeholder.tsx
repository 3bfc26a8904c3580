import { Skeleton } from 'app/components/skeleton'
import { palette } from 'app/theme/design-system'
import { StyleSheet, View } from 'react-native'

/** The shape of the page, with one post, while it loads. */
export const CommunityPlaceholder = () => (
  <View style={styles.page} testID="CommunityPlaceholder">
    <Skeleton style={styles.banner} />
    <View style={styles.picture}>
      <Skeleton style={styles.avatar} />
    </View>
    <Skeleton style={styles.name} />
    <View style={styles.row}>
      <Skeleton style={styles.button} />
      <Skeleton style={styles.button} />
    </View>
    <Skeleton style={styles.tabs} />
    <View style={styles.post}>
      <Skeleton style={[styles.line, { width: '45%' }]} />
      <Skeleton style={[styles.line, { width: '80%' }]} />
      <View style={styles.row}>
        {[0, 1, 2].map((at) => (
          <Skeleton key={at} style={[styles.face, at > 0 && styles.overlapping]} />
        ))}
      </View>
      <Skeleton style={styles.media} />
      <View style={styles.row}>
        <Skeleton style={styles.icon} />
        <Skeleton style={[styles.icon, { marginLeft: 12 }]} />
      </View>
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: { width: '100%', alignItems: 'center', backgroundColor: palette.white },
  banner: { width: '100%', height: 140 },
  picture: { marginTop: -48, padding: 3, borderRadius: 51, backgroundColor: palette.white },
  avatar: { width: 96, height: 96, borderRadius: 48 },
  name: { width: '40%', height: 18, marginVertical: 12, borderRadius: 4 },
  row: { flexDirection: 'row' },
  button: { width: 92, height: 29, marginHorizontal: 6, borderRadius: 7 },
  tabs: { width: '100%', height: 32, marginVertical: 12 },
  post: { width: '100%', paddingHorizontal: 16, gap: 12 },
  line: { height: 14, borderRadius: 4 },
  face: { width: 42, height: 42, borderRadius: 21, borderWidth: 2, borderColor: palette.white },
  overlapping: { marginLeft: -14 },
  media: { width: '100%', height: 198, borderRadius: 8 },
  icon: { width: 28, height: 20, borderRadius: 4 },
})
