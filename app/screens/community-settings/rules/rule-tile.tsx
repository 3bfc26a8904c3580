import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { tolvaLogo } from '../../shared-assets'

export const gap = moderateScale(12)
const margin = moderateScale(20)

interface RuleTileProps {
  title: string
  picture: string | null
  isSelected?: boolean
  /** The row above the picture. */
  children?: ReactNode
}

/** A square, two to a row. */
export function RuleTile({ title, picture, isSelected = false, children }: RuleTileProps) {
  const { width } = usePageColumn()
  const size = Math.floor((width - 2 * margin - gap) / 2)
  return (
    <View style={[styles.tile, { width: size, height: size }, isSelected && styles.selected]}>
      <View style={styles.top}>{children}</View>
      {picture ? (
        <Image source={{ uri: picture }} resizeMode="cover" style={styles.picture} />
      ) : (
        <View style={[styles.picture, styles.empty]}>
          <Image source={tolvaLogo} withAspectRatio style={{ width: moderateScale(40) }} />
        </View>
      )}
      <Text
        text={title}
        fontPreset="SUBBODY_MEDIUM"
        textAlign="center"
        numberOfLines={2}
        maxFontSizeMultiplier={1.1}
        style={styles.title}
      />
    </View>
  )
}

export const gridStyles = StyleSheet.create({
  search: { paddingHorizontal: margin, paddingTop: moderateScale(8) },
  sortable: { marginHorizontal: margin },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap, paddingHorizontal: margin },
})

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    borderWidth: 1,
    padding: 2,
    borderColor: palette.lightGrey,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  selected: { borderWidth: 3, padding: 0, borderColor: palette.tolvaBlue },
  top: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch', height: moderateScale(40) },
  /** Overlaps the row above, between its corners, so that two lines of large text fit below. */
  picture: { ...circle(64), marginTop: moderateScale(-10), backgroundColor: palette.passiveGrey },
  empty: { alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: moderateScale(8), paddingHorizontal: moderateScale(8) },
})
