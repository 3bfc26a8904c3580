import type { ImageNode, TextNode } from 'app/api/records/server-driven-ui'
import { formatDate } from 'app/dates/dates'
import { Box } from 'app/platform/views/box'
import { moderateScale } from 'app/theme/scale'
import { sharedStyle } from 'app/theme/shared-style'
import { StyleSheet } from 'react-native'
import { nodeStyle, nodeWords, withDefaults } from './node-props'
import { Text } from './text'
import { TolvaImage } from './tolva-image'

export type TolvaTextData = TextNode

/** A text or a date as the server describes it, with pictures beside it. */
export function TolvaText({ data }: { data?: TextNode | null }) {
  if (!data) return null
  const { timestamp, timestampFormat, fontPreset, color, style, numberOfLines } = data
  const words =
    timestamp === null || timestamp === undefined
      ? nodeWords(data)
      : { text: formatDate(timestamp, timestampFormat || 'D/MM/YY') }
  return (
    <Box style={[styles.row, sharedStyle(nodeStyle(data.containerStyle) ?? {})]}>
      <SideImage data={data.leftImage} margin={LEFT} />
      <Text
        {...words}
        fontPreset={fontPreset ?? undefined}
        style={sharedStyle({ flexShrink: 1, minWidth: 0, ...(color && { color }), ...nodeStyle(style) })}
        numberOfLines={numberOfLines || undefined}
        maxFontSizeMultiplier={data.maxFontSizeMultiplier ?? undefined}
      />
      <SideImage data={data.rightImage} margin={RIGHT} />
    </Box>
  )
}

const SideImage = ({ data, margin }: { data?: ImageNode | null; margin: ImageNode }) =>
  data?.imageUrl ? <TolvaImage data={withDefaults(margin, data)} /> : null

const LEFT = { style: { marginRight: moderateScale(2) } }
const RIGHT = { style: { marginLeft: moderateScale(2) } }

const styles = StyleSheet.create({
  // Long names must not push others out of the page.
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%' },
})
