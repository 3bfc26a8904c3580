import type { MiniStatCardRecord } from 'app/api/records/server-driven-ui'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { FontPreset } from 'app/theme/typography'
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { nodeWords } from '../../atoms/node-props'
import { Text } from '../../atoms/text'
import { TolvaImage } from '../../atoms/tolva-image'
import { TolvaComponent } from '../tolva-component'

type Props = MiniStatCardRecord & {
  titleFontPreset?: FontPreset
  titleTextStyle?: StyleProp<TextStyle>
  statFontPreset?: FontPreset
  statTextStyle?: StyleProp<TextStyle>
  /** Width and height. */
  statImageSize?: number
  statImageStyle?: ImageStyle
  statLabelFontPreset?: FontPreset
  statLabelTextStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/** One highlight: a title, a figure or a picture, and what it counts. */
export const MiniStatCard = ({
  titleText,
  titleTx,
  titleTxOptions,
  titleFontPreset = 'TINY_MEDIUM',
  titleTextStyle,
  middleComponent,
  statText,
  statTx,
  statTxOptions,
  statFontPreset = 'HEADING_MEDIUM',
  statTextStyle,
  statImageUrl,
  statImageSize = 44,
  statImageStyle,
  statLabelText,
  statLabelTx,
  statLabelTxOptions,
  statLabelFontPreset = 'TINY_MEDIUM',
  statLabelTextStyle,
  bottomComponent,
  containerStyle,
}: Props) => (
  <View style={[styles.card, containerStyle]}>
    <Text
      {...nodeWords({ text: titleText, tx: titleTx, txOptions: titleTxOptions })}
      fontPreset={titleFontPreset}
      color="darkGrey"
      numberOfLines={2}
      style={[styles.text, titleTextStyle]}
    />
    {middleComponent ? (
      <TolvaComponent data={middleComponent} />
    ) : statText || statTx ? (
      <Text
        {...nodeWords({ text: statText, tx: statTx, txOptions: statTxOptions })}
        fontPreset={statFontPreset}
        style={[styles.text, statTextStyle]}
      />
    ) : (
      <TolvaImage data={{ imageUrl: statImageUrl, size: statImageSize, resizeMode: 'cover', style: statImageStyle }} />
    )}
    {bottomComponent ? (
      <TolvaComponent data={bottomComponent} />
    ) : (
      <Text
        {...nodeWords({ text: statLabelText, tx: statLabelTx, txOptions: statLabelTxOptions })}
        fontPreset={statLabelFontPreset}
        style={[styles.text, statLabelTextStyle]}
      />
    )}
  </View>
)

const styles = StyleSheet.create({
  card: {
    width: moderateScale(130),
    minHeight: moderateScale(130),
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: moderateScale(10),
    borderRadius: moderateScale(12),
    backgroundColor: palette.passiveGrey,
  },
  text: { textAlign: 'center' },
})
