import type { AccuracyNode } from 'app/api/records/server-driven-ui'
import { translate } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'
import { Image } from '../../atoms/image'
import { Text } from '../../atoms/text'
import accuracyHead from './images/accuracyHead.png'
import accuracyLegs from './images/accuracyLegs.png'
import accuracyTorso from './images/accuracyTorso.png'

const PARTS = [accuracyHead, accuracyTorso, accuracyLegs]

/** What share of the hits went to head, torso and legs. */
export function TolvaThreePartAccuracy({ data }: { data: AccuracyNode }) {
  const { accuracies = [] } = data
  const highest = Math.max(...accuracies)
  const parts = accuracies.slice(0, PARTS.length)
  return (
    <View style={styles.row}>
      <View role="img" aria-label={translate('matchDetails.hits')} style={styles.figure}>
        {PARTS.map((picture, at) => (
          <Image
            key={at}
            source={picture}
            resizeMode="contain"
            tintColor={
              accuracies[at] === highest
                ? (data.highlightedImageColor ?? palette.iOSSystemBlue)
                : (data.imageColor ?? palette.tolvaBlue)
            }
            style={styles.part}
          />
        ))}
      </View>
      <View style={styles.texts}>
        {parts.map((share, at) => (
          <Text
            key={at}
            text={`${share}%`}
            fontPreset={
              share === highest ? (data.highlightedFontPreset ?? 'TINY_MEDIUM') : (data.fontPreset ?? 'TINY_BOOK')
            }
            style={{
              color:
                share === highest ? (data.highlightedTextColor ?? palette.black) : (data.textColor ?? palette.darkGrey),
            }}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', flexGrow: 1, marginVertical: moderateScale(10) },
  figure: { height: '100%', aspectRatio: 0.42 },
  part: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  texts: { justifyContent: 'space-around', marginLeft: moderateScale(8) },
})
