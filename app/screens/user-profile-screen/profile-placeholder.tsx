import { Skeleton } from 'app/components/skeleton'
import { UserInfoBar } from 'app/components/user-info-bar'
import { Avatar } from 'app/design-system/components/atoms/avatar'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AVATAR_SIZE, styles as details } from './profile-details.styles'
import type { ShownPerson } from './use-shown-person'

const randomWidth = () => `${40 + Math.round(Math.random() * 40)}%` as const

/** The shape of the page while it loads, with the name and picture that are known already. */
export function ProfilePlaceholder({ person }: { person: ShownPerson }) {
  const [titleWidths] = useState(() => Array.from({ length: 4 }, randomWidth))
  return (
    <View testID="ProfilePlaceholder">
      <View style={details.details}>
        <View style={details.person}>
          {person.username ? (
            <Avatar source={person.profilePicUrl} altString={person.username} size={AVATAR_SIZE} />
          ) : (
            <Skeleton style={styles.avatar} />
          )}
          <View style={[details.info, styles.info]}>
            {person.username ? (
              <UserInfoBar theme="dark" userName={person.username} />
            ) : (
              <Skeleton style={[styles.title, { width: '40%' }]} />
            )}
            <Skeleton style={[styles.line, { width: '70%' }]} />
            <View style={styles.row}>
              {[0, 1, 2, 3].map((at) => (
                <Skeleton key={at} style={styles.badge} />
              ))}
            </View>
          </View>
        </View>
        <Skeleton style={styles.bar} />
      </View>
      <Skeleton style={styles.tabs} />
      {titleWidths.map((width, at) => (
        <View key={at} style={styles.activity}>
          <Skeleton style={[styles.title, { width }]} />
          <View style={styles.row}>
            <Skeleton style={[styles.picture, at === 1 && styles.round]} />
            <View style={styles.texts}>
              <Skeleton style={[styles.title, { width: '80%' }]} />
              <Skeleton style={[styles.line, { width: '70%' }]} />
              <Skeleton style={[styles.line, { width: '58%' }]} />
            </View>
          </View>
          <View style={styles.row}>
            <Skeleton style={styles.icon} />
            <Skeleton style={styles.icon} />
          </View>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  avatar: { width: moderateScale(96), height: moderateScale(96), borderRadius: moderateScale(48) },
  info: { gap: moderateScale(8) },
  title: { height: 18, borderRadius: 4 },
  line: { height: 8, borderRadius: 4 },
  row: { flexDirection: 'row', gap: moderateScale(8) },
  badge: { width: moderateScale(35), height: moderateScale(35), borderRadius: moderateScale(18) },
  bar: { height: moderateScale(30), borderRadius: 7 },
  tabs: {
    height: moderateScale(48),
    marginHorizontal: moderateScale(10),
    marginVertical: moderateScale(8),
    borderRadius: 18,
  },
  activity: {
    gap: moderateScale(12),
    padding: moderateScale(20),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.lightGreyV2,
  },
  picture: { width: 58, height: 58, borderRadius: 4 },
  round: { borderRadius: 29 },
  texts: { flex: 1, justifyContent: 'center', gap: 8 },
  icon: { width: 17, height: 15, borderRadius: 4 },
})
