import type { SeparatedTextRecord } from 'app/api/records/server-driven-ui'
import { Box } from 'app/platform/views/box'
import { moderateScale } from 'app/theme/scale'
import { sharedStyle } from 'app/theme/shared-style'
import { StyleSheet, type ViewStyle } from 'react-native'
import { withDefaults } from './node-props'
import { TolvaText } from './tolva-text'

export type SeparatedTextData = SeparatedTextRecord

/** Texts in a row, with dots or spaces between them. */
export function SeparatedText({ data }: { data?: SeparatedTextRecord | null }) {
  if (!data) return null
  const separator = data.separator && separatorStyle(data.separator)
  return (
    <Box style={styles.row}>
      {data.texts?.map((text, at) => (
        <Box key={at} style={styles.row}>
          {at > 0 && separator ? <Box style={separator} /> : null}
          <TolvaText data={data.textProps ? withDefaults(data.textProps, text) : text} />
        </Box>
      ))}
    </Box>
  )
}

const separatorStyle = ({ type, color, size, style }: NonNullable<SeparatedTextRecord['separator']>) => {
  if (type !== 'dot') return styles.space
  const diameter = moderateScale(size ?? 3)
  const dot = { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor: color ?? 'black' }
  return sharedStyle({ position: 'relative', ...dot, marginHorizontal: moderateScale(6), ...(style as ViewStyle) })
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  space: { marginHorizontal: moderateScale(2) },
})
