import { Photo } from 'app/design-system/components/atoms/image'
import { Box } from 'app/platform/views/box'
import { Gradient } from 'app/platform/views/gradient'
import { StyleSheet } from 'react-native'

interface Props {
  /** The outcome's colour. */
  color: string
  mapImgUrl: string
}

/** A band of colour; the map's picture shows through at its end. */
export const MatchBackground = ({ color, mapImgUrl }: Props) => (
  <>
    <Box style={styles.map}>
      <Photo source={mapImgUrl} optimizationParams={mapSize} style={styles.picture} />
    </Box>
    <Gradient
      colors={[color, color, `${color}00`]}
      locations={[0, 0.7, 0.99]}
      towards="right"
      style={StyleSheet.absoluteFill}
    />
  </>
)

const mapSize = { width: 180 }

const styles = StyleSheet.create({
  /** Not by `height: '100%'`: on phones, percentages leave the row's padding out. */
  map: { position: 'absolute', top: 0, right: 0, bottom: 0, width: '45%' },
  picture: { width: '100%', height: '100%' },
})
