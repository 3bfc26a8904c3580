import type { UserMatchRecord } from 'app/api/records/match-stats'
import { formatDate } from 'app/dates/dates'
import { Photo } from 'app/design-system/components/atoms/image'
import { translate } from 'app/i18n/translate'
import { Box } from 'app/platform/views/box'
import { themePalette } from 'app/theme'
import { formatNumber } from 'app/utils/numbers'
import { Text } from '../legacy/text'
import { MatchBackground } from './match-background'
import { styles } from './match-cell.styles'

interface Props {
  match: UserMatchRecord
  /** A statistic specific to the game, next to kills, deaths and assists. */
  figure: [name: string, value: number | undefined]
  result: string
}

/** The background colour shows the outcome, with the map at its end. Other games' rows are server-driven. */
export const MatchCell = ({ match, figure: [name, value], result }: Props) => {
  const color = match.win ? themePalette.darkSeafoamGreen : themePalette.lightBurgundy
  const date = match.timestamp ? `${formatDate(match.timestamp, 'MM/DD/YY')} • ` : ''
  return (
    <Box style={styles.cell}>
      <MatchBackground color={color} mapImgUrl={match.mapImgUrl} />
      {[match.rankIconUrl, match.characterImgUrl ?? ''].map((url, at) => (
        <Photo
          key={at}
          source={url}
          optimizationParams={pictureSize}
          accessibilityLabel={match.pictureNames?.[url]}
          style={at ? styles.character : styles.rank}
        />
      ))}
      <Box style={styles.texts}>
        <Text text={date + match.matchDuration} size={11} weight="bold" allowFontScaling={false} />
        <InfoItem name={translate('userStats.kda')} value={[match.kills, match.deaths, match.assists].join('/')} />
        <InfoItem name={name} value={value ? formatNumber(value) : ''} />
        <Box style={styles.result}>
          <Text
            {...caption}
            text={translate(match.win ? 'matchDetails.won' : 'matchDetails.lost')}
            style={styles.outcome}
          />
          <Text text={result} size={19} weight="600" allowFontScaling={false} />
        </Box>
      </Box>
    </Box>
  )
}

const pictureSize = { width: 44 }
const caption = { size: 12, weight: 'bold', color: 'rgba(255, 255, 255, 0.6)', allowFontScaling: false } as const

const InfoItem = ({ name, value }: { name: string; value: string }) => (
  <Box style={styles.info}>
    <Text {...caption} text={`${name}  `} />
    <Text text={value} size={12} weight="bold" allowFontScaling={false} />
  </Box>
)
