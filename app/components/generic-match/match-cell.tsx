import type { UserMatchRecord } from 'app/api/records/match-stats'
import { Image } from 'app/design-system/components/atoms/image'
import { themePalette } from 'app/theme'
import { formatDate } from 'app/utils/dates'
import { formatNumber } from 'app/utils/numbers'
import { View } from 'react-native'
import { Text } from '../text'
import { MatchBackground } from './match-background'
import { styles } from './match-cell.styles'

interface Props {
  match: UserMatchRecord
  /** The game's own figure, next to kills, deaths and assists. */
  figure: [name: string, value: number | undefined]
  result: string
}

/** The background colour shows the outcome; the map's picture shows through at its end. */
export const MatchCell = ({ match, figure: [name, value], result }: Props) => {
  const color = match.win ? themePalette.darkSeafoamGreen : themePalette.lightBurgundy
  const date = match.timestamp ? `${formatDate(match.timestamp, 'MM/DD/YY')} • ` : ''
  return (
    <View style={styles.cell}>
      <MatchBackground color={color} mapImgUrl={match.mapImgUrl} />
      <Image source={{ uri: match.rankIconUrl }} style={styles.rank} />
      <Image source={match.characterImgUrl ? { uri: match.characterImgUrl } : undefined} style={styles.character} />
      <View>
        <Text text={date + match.matchDuration} size={11} weight="bold" allowFontScaling={false} />
        <InfoItem name="KDA" value={[match.kills, match.deaths, match.assists].join('/')} />
        <InfoItem name={name} value={value ? formatNumber(value) : ''} />
        <Text text={result} size={19} weight="600" allowFontScaling={false} style={styles.result} />
      </View>
    </View>
  )
}

const InfoItem = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.info}>
    <Text text={`${name}  `} size={12} weight="bold" color="rgba(255, 255, 255, 0.6)" allowFontScaling={false} />
    <Text text={value} size={12} weight="bold" allowFontScaling={false} />
  </View>
)
