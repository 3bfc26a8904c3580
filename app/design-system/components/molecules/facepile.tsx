import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'
import { UserAvatar } from '../atoms/avatar'
import { Text } from '../atoms/text'

type Person = { id: string; name?: string | null; img_url?: string | null }

type FacepileProps = {
  people?: readonly Person[] | null
  maxPeople?: number
  /** Diameter of an avatar. */
  iconSize?: number
}

/** Overlapping avatars, the first on top, and a bubble with the remaining count. */
export function Facepile({ people, maxPeople = 3, iconSize = 38 }: FacepileProps) {
  if (!people?.length) return null
  const hidden = Math.max(people.length - maxPeople, 0)
  const shown = people.slice(0, maxPeople)
  const names = [...shown.map(({ name }) => name), hidden && `+${hidden}`].filter(Boolean).join(', ')

  return (
    <View
      role="img"
      accessible
      accessibilityLabel={names}
      style={[styles.row, { paddingRight: hidden ? 0 : iconSize / 2 }]}
    >
      {[...shown].reverse().map(({ id, name, img_url }, index) => (
        <UserAvatar
          key={id}
          source={img_url}
          username={name}
          size={iconSize}
          borderWidth={1}
          borderColor={palette.white}
          containerStyle={{ width: iconSize / 2, zIndex: index }}
        />
      ))}
      {hidden ? (
        <View style={[styles.bubble, { borderRadius: iconSize * 0.3 }]}>
          <Text text={`+${hidden}`} fontPreset="SUBBODY_MEDIUM" color="white" style={styles.count} />
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bubble: {
    alignSelf: 'flex-end',
    zIndex: 10,
    backgroundColor: palette.tolvaBlue,
    borderWidth: 1,
    borderColor: palette.white,
    paddingHorizontal: moderateScale(6),
    overflow: 'hidden',
  },
  count: { fontSize: moderateScale(11), lineHeight: moderateScale(11), marginVertical: moderateScale(1.5) },
})
